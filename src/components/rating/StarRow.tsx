/*
 * Draws the stars as radio buttons and reports the new number at a press; the parent keeps it.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

/**
 * The row writes its counts out up to 4 and ends with this one, so a change here needs a change
 * there too.
 */
export const MOST_STARS = 5;

/**
 * With 3 given, a press on 5 gives 5 and a press on 3 gives 2. From 1, a press on the first star
 * gives 0, which leaves none filled or checked.
 */
type Props = { stars: number; onChange: (stars: number) => void };

/** Five stars to give. A press on the highest given one takes it back. */
export function StarRow({ stars, onChange }: Props) {
  const t = useT();
  return (
    <View role="radiogroup" style={styles.row}>
      {[1, 2, 3, 4, MOST_STARS].map((count) => (
        <Touchable
          key={count}
          role="radio"
          aria-checked={count === stars}
          aria-label={t('components/RatingView/stars', { count })}
          style={styles.star}
          onPress={() => onChange(count === stars ? count - 1 : count)}
        >
          <Icon
            name="star"
            size={42}
            strokeWidth={1.2}
            filled={count <= stars}
            color={count <= stars ? colors.starGold : colors.waitingGrey}
          />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly' },
  star: { padding: 4 },
});
