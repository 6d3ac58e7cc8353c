/*
 * Draws a multiline input for a reason with a counter under it. The text belongs to the caller,
 * and no state is kept here.
 */
import { StyleSheet, View } from 'react-native';

import { colors, designColors } from '@/theme/colors';

import { Input, type InputProps } from '../ui/Input';
import { Typography } from '../ui/Typography';

const LONGEST = 100;

/** A reason in the leader's own words. Its counter leaves out the blanks around them. */
export function ReasonField(props: InputProps & { value: string }) {
  // A caller may replace the props before the spread, but not the style after it. Blanks count
  // towards maxLength though not in the counter: two blanks and "ab" show 2/100.
  return (
    <View>
      <Input multiline numberOfLines={2} maxLength={LONGEST} {...props} style={styles.field} />
      <Typography variant="caption_2" style={styles.counter}>
        {`${props.value.trim().length}/${LONGEST}`}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    minHeight: 72,
    padding: 12,
    borderWidth: 1,
    borderColor: designColors.gray4,
    borderRadius: 10,
    textAlignVertical: 'top',
  },
  counter: { marginTop: 6, marginBottom: 4, textAlign: 'right', color: colors.lightBlack },
});
