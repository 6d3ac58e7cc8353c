/*
 * Draws an icon and a line of text in one colour on a tinted ground, for a card that has no counts
 * to show.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

/**
 * Each key is both a value of `why` and the last part of a translation key, so a new look needs a
 * text under the same name. `as const` keeps the icon names literal instead of widening them to
 * string.
 */
const LOOKS = {
  allDone: { icon: 'checkCircle', color: colors.darkGreen, ground: colors.veryLightGreen },
  noWork: { icon: 'parcel', color: colors.lightBlack, ground: colors.darkBackground },
} as const;

export function NothingOpen({ why }: { why: keyof typeof LOOKS }) {
  const t = useT();
  const { icon, color, ground } = LOOKS[why];
  return (
    <View style={[styles.picture, { backgroundColor: ground }]}>
      <Icon name={icon} size={44} strokeWidth={1.4} color={color} />
      <Typography variant="body_text_4" style={[styles.words, { color }]}>
        {t(`components/RRDInfoCard/${why}`)}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: {
    height: 82,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderRadius: 8,
  },
  words: { flexShrink: 1 },
});
