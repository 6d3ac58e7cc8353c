/*
 * Draws the TICKET path through the shared Icon. The props are spread last, so a caller's colour
 * replaces the primary one.
 */
import { Icon } from '@/components/ui/icons/Icon';
import { colors } from '@/theme/colors';

const TICKET =
  'M4 5h16a2 2 0 0 1 2 2v2.5a2.5 2.5 0 0 0 0 5V17a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2v-2.5a2.5 2.5 0 0 0 0-5V7a2 2 0 0 1 2-2zM15 9l-6 6M9.2 9.2h.1M14.7 14.8h.1';

export const CouponIcon = (props: { size?: number; color?: string; strokeWidth?: number }) => (
  <Icon path={TICKET} color={colors.primary} {...props} />
);
