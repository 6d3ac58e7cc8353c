/*
 * Draws the small notes on a request's card: the delivery promise, the note for a site user and
 * the line about partners who are looking. Each decides from the request's data whether it has
 * something to say, and returns null otherwise, so the card can place them without checks of its
 * own. They share one stylesheet for the row and its words.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Rect, type SvgProps } from 'react-native-svg';

import type { PzoCxRequest } from '@/api/records/customerRequest';
import { listOf } from '@/api/reply';
import { Icon } from '@/components/ui/icons/Icon';
import { Pulse } from '@/components/ui/motion/Pulse';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';

import { PzoCxTexts } from '../hindi';

/** Red when `isSuccess` is true. */
const AlertDotIcon = ({ isSuccess, ...drawing }: SvgProps & { isSuccess: boolean }) => (
  <Svg aria-hidden width={16} height={16} viewBox="0 0 16 16" {...drawing}>
    <Circle cx={8} cy={8} r={8} fill={isSuccess ? colors.plain_red : colors.plain_green} />
    <Rect x={7} y={3.5} width={2} height={6} rx={1} fill={colors.white} />
    <Circle cx={8} cy={11.8} r={1.1} fill={colors.white} />
  </Svg>
);

type StripProps = { isFar: boolean; text1?: string | null; text2?: string | null };

export function DeliveryPromiseStrip({ isFar, text1, text2 }: StripProps) {
  // The first text carries the strip: without it nothing is drawn, even if `text2` is there.
  // `isFar` turns the border, the background and the dot from green to red.
  if (!text1) return null;
  return (
    <View style={[styles.row, styles.strip, isFar && styles.far]}>
      <AlertDotIcon isSuccess={isFar} />
      <Typography variant="caption_2" style={styles.words}>
        <Typography style={styles.strong}>{text1}</Typography>
        {text2}
      </Typography>
    </View>
  );
}

/** For somebody who orders on the site, without the app. */
export function SiteUserNote({ item }: { item: PzoCxRequest }) {
  const texts = listOf(item.msite_users_text);
  // A missing flag counts as true. The texts must be exactly three, because the middle one is set
  // in bold between the other two; with two or four there is no note.
  if (!(item.if_msite_user ?? true) || texts.length !== 3) return null;
  return (
    <View style={styles.row}>
      <Icon name="download" size={20} color={colors.lightBlack} />
      <Typography variant="caption_2" style={styles.words}>
        {texts[0]}
        <Typography style={styles.strong}>{texts[1]}</Typography>
        {texts[2]}
      </Typography>
    </View>
  );
}

export function PartnersLooking({ item, centred }: { item: PzoCxRequest; centred?: boolean }) {
  // `Number` lets a count sent as text pass, so '3' is shown. A missing count gives NaN, which is
  // not above 0 and hides the line, as 0 does. A place that is too far hides it at any count.
  if (!(Number(item.partners_looking) > 0) || item.delivery_location_is_far) return null;
  return (
    <View style={[styles.row, styles.partners, centred && styles.centred]}>
      <Pulse size={24} />
      <Typography variant="caption_2" style={styles.words}>
        <Typography style={styles.urge}>{PzoCxTexts.addSoon}</Typography>
        {PzoCxTexts.thisRequest}
        <Typography style={styles.strong}>
          {` ${item.partners_looking}${PzoCxTexts.partners}`}
        </Typography>
        {PzoCxTexts.areLooking}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 16 },
  partners: { gap: 2 },
  centred: { justifyContent: 'center' },
  strip: {
    marginTop: 8,
    padding: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: 'rgb(195, 232, 212)',
    backgroundColor: 'rgb(246, 251, 247)',
  },
  far: { borderColor: 'rgb(255, 205, 194)', backgroundColor: 'rgb(255, 246, 243)' },
  words: { flexShrink: 1, lineHeight: 18, color: colors.lightBlack },
  strong: { fontFamily: fontFamily.semiBold, color: colors.black },
  urge: { fontFamily: fontFamily.semiBold, color: colors.plain_amber },
});
