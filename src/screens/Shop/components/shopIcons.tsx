/*
 * Draws the wallet and coupon marks, as a picture where the settings hold a URL and as a built-in
 * icon otherwise.
 */
import { CouponIcon } from '@/components/cart/CouponIcon';
import { Icon } from '@/components/ui/icons/Icon';
import { GreyedImage } from '@/components/ui/pictures/GreyedImage';
import { couponPictureURL, walletPictureURL } from '@/platform/settings';
import { colors } from '@/theme/colors';

type Props = { size?: { width: number; height: number }; greyed?: boolean };

/**
 * The pictures use both sides; the fallback icons take the height alone, so 27 by default.
 */
const IN_A_BOX = { width: 29, height: 27 };

export function WalletPicture({ size = IN_A_BOX, greyed = false }: Props) {
  return walletPictureURL ? (
    <GreyedImage greyed={greyed} source={walletPictureURL} resizeMode="contain" style={size} />
  ) : (
    <Icon name="wallet" size={size.height} color={greyed ? colors.silver : colors.plain_amber} />
  );
}

export function CouponPicture({ size = IN_A_BOX, greyed = false }: Props) {
  // Spreading false adds no prop, so an icon that isn't greyed keeps CouponIcon's own colour.
  return couponPictureURL ? (
    <GreyedImage greyed={greyed} source={couponPictureURL} resizeMode="contain" style={size} />
  ) : (
    <CouponIcon size={size.height} {...(greyed && { color: colors.silver })} />
  );
}
