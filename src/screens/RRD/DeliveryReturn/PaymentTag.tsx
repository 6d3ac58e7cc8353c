import type { RrdEntry } from '@/api/records/delivery';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { Pill } from '../parts/Figures';

export function PaymentTag({ entry: { payment_mode, status } }: { entry: RrdEntry }) {
  const t = useT();
  const isPrepaid = payment_mode === 'PREPAID';
  const path: string = `screens/RRD/DeliveryReturn/${payment_mode}/${status}`;
  return (
    <Pill
      text={t(path)}
      color={isPrepaid ? colors.lightBlack : colors.plain_green}
      hasTick={isPrepaid}
    />
  );
}
