/*
 * Draws the strip under a quote's picture: quote marks and text on the left, then a save and a
 * share button. It keeps no state and does no work of its own; a press goes straight to the
 * callbacks of the tile, which capture the picture. Both buttons are the same `Action`, told apart
 * by name.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/icons/Icon';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

/**
 * Two equal marks in one path. Closing the first returns the pen to 4,18, so `m10 0` starts the
 * second at 14,18.
 */
const QUOTE_MARKS = 'M4 18v-6q0-5 5-6v2q-2 1-2 4h3v6zm10 0v-6q0-5 5-6v2q-2 1-2 4h3v6z';

/**
 * A key is both the action's name and the end of its translation key; the value is the icon's
 * name. A new action therefore needs a text under its key as well.
 */
const ICONS = { save: 'download', share: 'share' } as const;

function Action({ name, onPress }: { name: keyof typeof ICONS; onPress: () => void }) {
  const t = useT();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.action, pressed && styles.pressed]}
    >
      <Icon name={ICONS[name]} size={17} color={colors.primary} strokeWidth={2.2} />
      <Typography variant="caption_2" style={styles.label}>
        {t(`screens/LeaderTraining/BannerListHorizontal/${name}`)}
      </Typography>
    </Pressable>
  );
}

type Props = { text: string | null | undefined; onSave: () => void; onShare: () => void };

/** Under a quote's picture: a few words about it, and the ways to pass it on. */
export function QuoteBar({ text, onSave, onShare }: Props) {
  // The widths add up to the full row: 60% for the quote and 20% for each of the two actions.
  // Without text the quote's part stays, so the buttons don't move.
  return (
    <View style={styles.bar}>
      <View style={styles.quote}>
        <Icon path={QUOTE_MARKS} size={18} color={colors.silver} strokeWidth={1} filled />
        <Typography variant="body_text_3" numberOfLines={3} style={styles.text}>
          {text}
        </Typography>
      </View>
      <Action name="save" onPress={onSave} />
      <Action name="share" onPress={onShare} />
    </View>
  );
}

/**
 * `borderTopWidth` takes the top edge away again after `borderWidth`, so that the bar reads as the
 * lower part of the picture above it.
 */
const styles = StyleSheet.create({
  bar: {
    height: normalize(80),
    flexDirection: 'row',
    borderWidth: 1,
    borderTopWidth: 0,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    borderColor: colors.lighterBlack,
    backgroundColor: colors.white,
  },
  quote: { width: '60%', flexDirection: 'row', alignItems: 'center', gap: 4, paddingLeft: 8 },
  text: { flex: 1, color: colors.lightBlack },
  action: { width: '20%', alignItems: 'center', justifyContent: 'center', gap: 6 },
  pressed: { opacity: 0.5 },
  label: { textAlign: 'center', color: colors.mediumBlack },
});
