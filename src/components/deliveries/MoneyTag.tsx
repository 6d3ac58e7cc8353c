/*
 * Draws a rounded tag with a text and, once the matter is done, a tick before it. The flags work
 * independently: filling sets the background and border, green colours the text, and done adds the
 * tick and narrows the left padding for it.
 */
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';

import { Tick } from './Tick';

type Props = { text: string; isFilled?: boolean; isGreen?: boolean; isDone?: boolean };

/** A pill that says how money is paid, or where it goes. */
export function MoneyTag({ text, isFilled, isGreen, isDone }: Props) {
  const onWhite = isGreen ? colors.plain_green : colors.lightBlack;
  // Filled wins over green, as green text would vanish on the green background.
  const color = isFilled ? colors.white : onWhite;
  // Without a fill the tick falls back to its own default green, even beside black text.
  return (
    <View style={[styles.tag, isFilled && styles.filled, isDone && styles.ticked]}>
      <Tick visible={isDone} fill={isFilled ? color : undefined} />
      <Typography variant="caption_3" style={[styles.text, { color }]}>
        {text}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 22,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 11,
    borderColor: colors.lighterBlack,
  },
  filled: { borderColor: colors.plain_green, backgroundColor: colors.plain_green },
  ticked: { paddingLeft: 2 },
  text: { flexShrink: 1, fontFamily: fontFamily.bold },
});
