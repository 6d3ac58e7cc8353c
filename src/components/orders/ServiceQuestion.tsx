import type { ServiceButton } from '@/api/records/orderDetails';
import { recordsIn } from '@/api/reply';
import { AlertModal, type AlertModalProps } from '@/components/ui/modals/AlertModal';

type Props = Omit<AlertModalProps, 'buttons'> & { buttons?: ServiceButton[] | null };

/** An alert whose words and buttons come from the service. */
export function ServiceQuestion({ buttons, ...alert }: Props) {
  const readable = recordsIn(buttons).map(({ text, color, isApi }) => ({
    text: text ?? '',
    color,
    isApi: isApi ?? true,
  }));
  return <AlertModal {...alert} buttons={readable} />;
}
