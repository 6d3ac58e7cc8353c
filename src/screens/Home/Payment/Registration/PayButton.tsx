/*
 * Draws the fee's pay button, busy for as long as a payment is under way, wherever on Home that
 * payment was begun.
 */
import { useIsPaying } from '@/behaviour/payment/paying';
import { useT } from '@/i18n';
import { fontFamily } from '@/theme/typography';

import { CardButton } from '../CardButton';

export function PayButton({ onPress }: { onPress: () => void }) {
  const t = useT();
  const isPaying = useIsPaying();
  return (
    <CardButton
      btnText={t('screens/Home/Payment/Registration/completeRegistration')}
      fontFamily={fontFamily.semiBold}
      isSubmitting={isPaying}
      onPress={onPress}
    />
  );
}
