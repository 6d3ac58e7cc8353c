import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { type Rating, ratingText, starsOf } from './rating';

export function RatingTimeline({ total = 5, rating }: { total?: number; rating: Rating }) {
  const given = starsOf(rating);
  if (given === undefined) return null;

  return (
    <View style={styles.pill}>
      {Array.from({ length: Math.max(total, given) }, (_, index) => (
        <View key={index} testID={index < given ? 'given-star' : 'empty-star'}>
          <Icon
            name="star"
            size={28}
            filled
            color={index < given ? colors.starGold : colors.silver}
          />
        </View>
      ))}
      <Typography variant="title_20" style={styles.figure}>
        {ratingText(rating)}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: 30,
    backgroundColor: colors.starPill,
  },
  figure: { marginLeft: 11, color: colors.mediumBlack },
});
