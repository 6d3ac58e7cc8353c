import { StyleSheet } from 'react-native';

import type { PlaceSuggestion } from '@/api/location';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

type Props = { item: PlaceSuggestion; onPress: (place: PlaceSuggestion) => void };

export function PlacePredictionRow({ item, onPress }: Props) {
  return (
    <Pressable
      role="button"
      onPress={() => onPress(item)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Typography variant="body_text_3" style={styles.name}>
        {item.structured_formatting?.main_text}
      </Typography>
      <Typography variant="caption_2" style={styles.area}>
        {item.structured_formatting?.secondary_text}
      </Typography>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: 2,
    marginBottom: 1,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: colors.white,
  },
  pressed: { opacity: 0.6 },
  name: { color: colors.mediumBlack },
  area: { color: colors.lightBlack },
});
