import { PaymentPageHost } from '@/components/payment/PaymentPageHost';
import { SuspensionModal } from '@/components/suspension/SuspensionModal';

import { FloatingSupportButton } from './FloatingSupportButton';
import { OpenSettings } from './OpenSettings';

/** What only a screen behind the sign-in can call up. */
export function ScreenOverlays() {
  return (
    <>
      <OpenSettings />
      <FloatingSupportButton />
      <SuspensionModal />
      <PaymentPageHost />
    </>
  );
}
