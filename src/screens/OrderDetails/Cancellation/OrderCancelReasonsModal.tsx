/*
 * Lets the user pick one cancellation reason from the store and hands it to onCancelOrder. The
 * choice is local state, so it is gone once the dialog unmounts, while the request and its busy
 * flag belong to the parent.
 */
import { useState } from 'react';

import { RadioOptionList } from '@/components/ui/forms/RadioOptionList';
import { useT } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { selectCancellationReasons } from '@/store/slices/orders';

import { CancelDialog } from './CancelDialog';

type Props = { isBusy: boolean; onCancelOrder: (reason: string) => void; onClose: () => void };

export function OrderCancelReasonsModal({ isBusy, onCancelOrder, onClose }: Props) {
  const t = useT();
  const reasons = useAppSelector(selectCancellationReasons);
  const [reason, setReason] = useState<string>();

  return (
    <CancelDialog
      title={t('components/OrderCancelReasonsModal/selectReason')}
      onClose={onClose}
      button={{
        btnText: t('components/OrderCancelReasonsModal/cancelOrder'),
        disabled: reason === undefined,
        isSubmitting: isBusy,
        disallowClickWhileSubmitting: true,
        // The test narrows the type to string for onCancelOrder. It compares with undefined, so an
        // empty string still counts as a choice.
        onPress: () => reason !== undefined && onCancelOrder(reason),
      }}
    >
      <RadioOptionList radioOptions={reasons} setSelectedOption={setReason} />
    </CancelDialog>
  );
}
