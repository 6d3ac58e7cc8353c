/*
 * Shows reasons as wrapping chips, several of which can be chosen at once. It keeps no state: the
 * parent owns the chosen list, and each press hands it a new list to store and pass back.
 */
import { StyleSheet, View } from 'react-native';

import type { LabelledReason } from '@/api/records/rating';
import type { Id } from '@/api/reply';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

type Props = {
  reasons: LabelledReason[];
  /** In the order in which they were chosen. */
  chosen: Id[];
  onChange: (chosen: Id[]) => void;
};

export function ReasonChips({ reasons, chosen, onChange }: Props) {
  return (
    <View style={styles.chips}>
      {reasons.map(({ label, value }) => {
        // Drops a reason whose value is null or undefined, but keeps one whose value is 0.
        if (value == null) return null;
        // Ids are compared as text, so 7 and "7" are the same reason. With [3, 7] chosen, a press
        // on 7 gives [3], and a press on 5 gives [3, 7, 5].
        const others = chosen.filter((one) => String(one) !== String(value));
        // A shorter list means that the filter found this value.
        const isChosen = others.length < chosen.length;
        return (
          <Touchable
            key={value}
            role="checkbox"
            aria-checked={isChosen}
            style={[styles.chip, isChosen && styles.chosenChip]}
            onPress={() => onChange(isChosen ? others : [...chosen, value])}
          >
            <Typography variant="body_text_3" style={isChosen && styles.chosenLabel}>
              {label}
            </Typography>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  chip: {
    maxWidth: '100%',
    paddingHorizontal: 14,
    paddingVertical: 9,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: colors.silver,
    backgroundColor: colors.white,
  },
  chosenChip: { borderColor: colors.black, backgroundColor: colors.black },
  chosenLabel: { color: colors.primaryBg },
});
