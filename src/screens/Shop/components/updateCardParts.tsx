/*
 * Supplies the blocks that stand beside an update card's picture. They draw from the update's
 * fields and the shared greyed flag, and each returns null when it has nothing to show, so the
 * card can place them unconditionally and an absent block leaves no gap in the column. CashbackBox
 * and the card both use ExpiryLine, and pass the same now down to it.
 */
import { StyleSheet, View } from 'react-native';

import { wholeRupees } from '@/api/records/money';
import type { ShopUpdate } from '@/api/records/shop';
import { listOf, recordsIn } from '@/api/reply';
import { Icon } from '@/components/ui/icons/Icon';
import { GreyedImage } from '@/components/ui/pictures/GreyedImage';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { formatTimeLeft } from '../updateTimes';
import { ConnectedByPZ } from './ConnectedByPZ';
import { CouponPicture, WalletPicture } from './shopIcons';
import { shopStyles } from './shopStyles';

/**
 * The start of the text keys used with t. It names the card, not this module, and has to match the
 * keys that the translations are stored under.
 */
const TEXTS = 'screens/Shop/components/UpdatesCard';
const PICTURES_SHOWN = 3;

type Props = { item: ShopUpdate; greyed: boolean };

export function Labels({ item, greyed }: Props) {
  const t = useT();
  const { is_connected_by_pz, isFirstOrder } = item.bottomLeftLabel ?? {};
  // Either flag is enough for the row; with neither, an empty View would still cost the column its
  // gap.
  if (!is_connected_by_pz && !isFirstOrder) return null;
  return (
    <View style={shopStyles.row}>
      {!!is_connected_by_pz && <ConnectedByPZ show />}
      {!!isFirstOrder && (
        <View style={[shopStyles.pill, styles.firstOrder]}>
          <Typography
            variant="caption_1"
            style={[shopStyles.pillText, greyed ? shopStyles.grey : shopStyles.green]}
          >
            {t(`${TEXTS}/firstOrder`)}
          </Typography>
        </View>
      )}
    </View>
  );
}

type ExpiryProps = { expires_at?: string | null; greyed: boolean; now: Date };

export function ExpiryLine({ expires_at, greyed, now }: ExpiryProps) {
  const t = useT();
  // An empty string covers a time that is past as well as one that can't be read, and then no lone
  // label is left standing. With 125 minutes to go, left is '02hr'.
  const left = formatTimeLeft(expires_at, now);
  if (greyed || !left) return null;
  return (
    <Typography variant="caption_2" style={shopStyles.grey}>
      {t(`${TEXTS}/expires`)}
      <Typography variant="caption_1" style={shopStyles.red}>
        {left}
      </Typography>
    </Typography>
  );
}

/**
 * The title and the code share a line: 'Festival' and 'SAVE10' read 'Festival | SAVE10'. Filtering
 * out an empty one first means that a coupon with just one of them shows no stray bar.
 */
export function CouponBox({ item: { coupon }, greyed }: Props) {
  if (!coupon) return null;
  return (
    <View style={[shopStyles.row, styles.box, styles.coupon]}>
      <CouponPicture greyed={greyed} />
      <View style={shopStyles.rest}>
        <Typography variant="body_text_2" style={shopStyles.ink}>
          {[coupon.title, coupon.coupon].filter(Boolean).join(' | ')}
        </Typography>
        {!!coupon.coupon_description && (
          <Typography variant="caption_2" style={shopStyles.grey}>
            {coupon.coupon_description}
          </Typography>
        )}
      </View>
    </View>
  );
}

/**
 * The expiry used here is that of next_cb_expiry, not the item's own expires_at. Once it has
 * passed, or when the card is greyed, ExpiryLine draws nothing and the balance stands without it.
 */
export function CashbackBox({ item, greyed, now }: Props & { now: Date }) {
  const t = useT();
  if (!item.next_cb_expiry) return null;
  const { balance, expires_at } = item.next_cb_expiry;
  return (
    <View style={[shopStyles.row, styles.box, styles.cashback]}>
      <WalletPicture greyed={greyed} />
      <View style={shopStyles.rest}>
        <Typography variant="body_text_3" style={shopStyles.ink}>
          {t(`${TEXTS}/walletCashback`)}
          <Typography variant="body_text_2">{wholeRupees(balance)}</Typography>
        </Typography>
        <ExpiryLine expires_at={expires_at} greyed={greyed} now={now} />
      </View>
    </View>
  );
}

/**
 * Lists the record's text and value pairs, and closes a greyed card's row with a red tag. That tag
 * is why an empty infoContainer still gives a row when greyed. It takes the 'expired' text if the
 * item has an expires_at and the 'cancelled' one if not, whatever that time is. On a greyed card,
 * grey overrides the entry's own valueColor.
 */
export function InfoRow({ item, greyed }: Props) {
  const t = useT();
  const entries = recordsIn(item.infoContainer);
  if (entries.length === 0 && !greyed) return null;
  return (
    <View style={[shopStyles.row, styles.info]}>
      {entries.map(({ text, value, valueColor }, index) => (
        <Typography key={index} variant="body_text_3" style={shopStyles.grey}>
          {text}
          {!!value && (
            <Typography
              variant="body_text_2"
              style={{ color: greyed ? 'grey' : valueColor || colors.mediumBlack }}
            >
              {value}
            </Typography>
          )}
        </Typography>
      ))}
      {greyed && (
        <Typography variant="caption_1" style={styles.endTag}>
          {t(`${TEXTS}/${item.expires_at ? 'expired' : 'cancelled'}`)}
        </Typography>
      )}
    </View>
  );
}

/**
 * Shows the first three images and counts the rest: five images give three pictures and a count of
 * 2, and exactly three give no count. What a press does is left to the caller, which in the card
 * opens the sheet of items.
 */
export function ItemPictures({ item, greyed, onPress }: Props & { onPress: () => void }) {
  const t = useT();
  const images = listOf(item.orderItemImages);
  if (images.length === 0) return null;
  return (
    <Pressable
      role="button"
      aria-label={t('components/PlSubTask/itemsof', { name: item.user_name ?? '' })}
      testID="update-items"
      onPress={onPress}
      style={({ pressed }) => [styles.pictures, pressed && styles.pressed]}
    >
      {images.slice(0, PICTURES_SHOWN).map((uri, index) => (
        <GreyedImage
          key={index}
          greyed={greyed}
          source={uri}
          resizeMode="contain"
          style={styles.picture}
        />
      ))}
      {images.length > PICTURES_SHOWN && (
        <Typography variant="caption_1" style={[shopStyles.grey, styles.moreItems]}>
          {t(`${TEXTS}/items`, { count: images.length - PICTURES_SHOWN })}
        </Typography>
      )}
      <Icon name="chevronRight" size={12} color={colors.primary} strokeWidth={3} />
    </Pressable>
  );
}

/**
 * The auto margin of endTag takes up the free width of its line, which keeps the tag at the right
 * end even when it stands alone; space-between would put a lone child at the left.
 */
const styles = StyleSheet.create({
  firstOrder: { minWidth: 75, paddingHorizontal: 4 },
  box: { padding: 8, borderRadius: 8 },
  coupon: {
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.amberBorder,
    backgroundColor: colors.amberTint,
  },
  cashback: { backgroundColor: colors.veryLightOrange_rgb },
  info: { flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 2 },
  endTag: {
    marginLeft: 'auto',
    paddingHorizontal: 8,
    borderRadius: 6,
    color: colors.white,
    backgroundColor: colors.plain_red,
  },
  pictures: { alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', gap: 6 },
  pressed: { opacity: 0.6 },
  picture: { width: 40, height: 48 },
  moreItems: { padding: 8, borderRadius: 6, backgroundColor: colors.primaryBg },
});
