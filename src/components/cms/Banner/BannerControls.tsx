/*
 * Decides whether a banner has buttons under its picture and what they say, and draws them. The
 * checks and the height are exported because the banner needs the same answers to reserve room and
 * to label its picture and video window. Presses are passed on to onShare and onCta, so sharing
 * and links are handled by the caller.
 */
import { StyleSheet, View } from 'react-native';

import { SHARING_EVENTS } from '@/analytics/eventGroups';
import { Button } from '@/components/ui/buttons/Button';
import { colors } from '@/theme/colors';

import { CmsTexts } from '../hindi';
import type { WidgetProps } from '../types';
import { WhatsAppShareButton } from '../WhatsAppShareButton';

const WITH_CONTROLS = ['full_background', 'full_background_without_share', 'contain_background'];

export const CONTROLS_HEIGHT = 40;

/**
 * A missing sub_type becomes an empty string, which is not in the list, so such a banner has no
 * buttons.
 */
export const hasControls = ({ sub_type, flatBanner }: WidgetProps) =>
  !flatBanner && WITH_CONTROLS.includes(sub_type ?? '');

/**
 * An empty text_ctx_pl falls back to the default as well, because || is used rather than ??.
 */
export const ctaTextOf = ({ fromVideoTraining, text_ctx_pl }: WidgetProps) =>
  fromVideoTraining ? 'Close' : text_ctx_pl || CmsTexts.bannerDetails;

type Props = { banner: WidgetProps; top: number; onShare: () => void; onCta: () => void };

/**
 * With productDetails and a commission of 25, the title speaks of ordering and earning and the
 * price is "25". A missing commission gives an empty string instead of the word "undefined". In a
 * banner list the button turns light, so its text, caret and logo get colours that show on white.
 */
function WideShareButton({ banner, onShare }: Props) {
  const { cms_item_id, title_ref, productDetails, from_banner_list } = banner;
  return (
    <WhatsAppShareButton
      title={productDetails ? CmsTexts.orderAndEarn : CmsTexts.share}
      titlePrice={`${productDetails?.price_tl_commission ?? ''}`}
      semiBold
      eventName={SHARING_EVENTS.BANNER_SHARE}
      eventProps={{ cms_item_id: cms_item_id ?? '', title_ref }}
      onShare={onShare}
      wrapperStyles={[styles.wide, from_banner_list && styles.light]}
      {...(from_banner_list && {
        textStyles: styles.darkText,
        caretStroke: colors.primary,
        logoColor: colors.whatsAppGreen,
      })}
    />
  );
}

/** The row of buttons under a banner's picture. */
export function BannerControls(props: Props) {
  const { banner, top, onShare, onCta } = props;
  // 'contain_background' gets two half-width buttons, share and call to action. 'full_background'
  // gets one wide share button, and what remains gets one wide call to action.
  const isPair = banner.sub_type === 'contain_background';

  return (
    <View style={[styles.row, { top }]}>
      {isPair && (
        <WhatsAppShareButton
          title={CmsTexts.share}
          semiBold
          onShare={onShare}
          wrapperStyles={styles.half}
        />
      )}
      {banner.sub_type === 'full_background' ? (
        <WideShareButton {...props} />
      ) : (
        <Button
          btnText={ctaTextOf(banner)}
          buttonWidth="100%"
          height={CONTROLS_HEIGHT}
          borderRadius={isPair ? 50 : 60}
          containerStyle={isPair ? styles.half : styles.wide}
          onPress={onCta}
        />
      )}
    </View>
  );
}

/**
 * With box-none the row itself takes no touches, so a tap beside a button reaches the pressable
 * picture box beneath. The limit of 49% keeps a pair on one line: in a row 290 wide, two buttons
 * of 150 would not fit, so each shrinks to about 142.
 */
const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: 15,
    right: 15,
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    pointerEvents: 'box-none',
  },
  wide: { width: '100%' },
  half: { width: 150, maxWidth: '49%', height: CONTROLS_HEIGHT },
  light: { backgroundColor: colors.white, borderWidth: 1, borderColor: colors.lighterBlack },
  darkText: { color: colors.black },
});
