/*
 * Words an entry's payment by its mode and status together, with a prepaid entry drawn as done and
 * any other as green.
 */
import type { RrdEntry } from '@/api/records/delivery';
import { MoneyTag } from '@/components/deliveries/MoneyTag';
import { useT } from '@/i18n';

export function PaymentTag({ entry: { payment_mode, status } }: { entry: RrdEntry }) {
  const t = useT();
  const isPrepaid = payment_mode === 'PREPAID';
  const path: string = `screens/RRD/DeliveryReturn/${payment_mode}/${status}`;
  return <MoneyTag text={t(path)} isGreen={!isPrepaid} isDone={isPrepaid} />;
}
