import { useStoredOrders } from '@/behaviour/payment/useStoredOrders';
import { PaymentPageHost } from '@/components/payment/PaymentPageHost';
import { SuspensionModal } from '@/components/suspension/SuspensionModal';

import { FloatingSupportButton } from './FloatingSupportButton';
import { OpenSettings } from './OpenSettings';
import { purchases } from './purchases';

/** What only a screen behind the sign-in can call up. */
export function ScreenOverlays() {
  useStoredOrders(purchases);
  return (
    <>
      <OpenSettings />
      <FloatingSupportButton />
      <SuspensionModal />
      <PaymentPageHost />
    </>
  );
}
