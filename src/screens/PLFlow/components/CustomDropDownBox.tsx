import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { ChatBubbleRow } from './ChatBubbleRow';
import { ChatCard } from './ChatCard';
import type { ControlProps, ReportAnswer } from './types';

const LONGEST_IN_HALF_A_ROW = 16;

/** Options as chips: one tap answers. */
export function CustomDropDownBox({
  item,
  value,
  onSelect,
}: ControlProps & { onSelect: ReportAnswer }) {
  const { name, heading, options, isLast } = item;
  const isWide = (label: string) => name === 'occupation' && label.length > LONGEST_IN_HALF_A_ROW;

  return (
    <ChatBubbleRow>
      <ChatCard heading={heading}>
        <View role="radiogroup" aria-label={heading} style={styles.chips}>
          {options?.map((option) => (
            <Pressable
              key={option.value}
              role="radio"
              aria-checked={option.value === value}
              onPress={() => onSelect(isLast, { [name]: option.value })}
              style={[
                styles.chip,
                isWide(option.key) && styles.wide,
                option.value === value && styles.chosen,
              ]}
            >
              <Typography variant="body_text_4" style={styles.label}>
                {option.key}
              </Typography>
            </Pressable>
          ))}
        </View>
      </ChatCard>
    </ChatBubbleRow>
  );
}

const styles = StyleSheet.create({
  // The chips' own side margins make up for the narrower inset.
  chips: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -7 },
  chip: {
    width: '45%',
    minHeight: 44,
    marginTop: 10,
    marginHorizontal: '2.49%',
    padding: 6,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.color_D9D9D9,
    backgroundColor: colors.white,
  },
  wide: { width: '95%' },
  chosen: { backgroundColor: colors.chosenChip },
  label: { textAlign: 'center', color: colors.mediumBlack },
});
