import { useState } from 'react';

import type { UndeliveredReason } from '@/api/records/deliveryDay';
import type { Id } from '@/api/reply';
import { Button } from '@/components/ui/buttons/Button';
import { RadioOptionList } from '@/components/ui/forms/RadioOptionList';
import { BottomSheet } from '@/components/ui/modals/BottomSheet';
import { useT } from '@/i18n';

type Props = {
  visible: boolean;
  reasons: readonly UndeliveredReason[];
  isBusy: boolean;
  onSubmit: (reason: Id) => void;
  onClose?: () => void;
};

/** The chosen reason outlasts the sheet, unless its cross closes it. */
export function ReasonsSheet({ visible, reasons, isBusy, onSubmit, onClose }: Props) {
  const t = useT();
  const [chosen, setChosen] = useState<Id>();
  const options = reasons.flatMap(({ value, label }) =>
    value == null ? [] : { key: value, label: label ?? '' },
  );
  // A reload can bring other reasons.
  const reason = options.find(({ key }) => String(key) === String(chosen))?.key;

  function clearAndClose() {
    setChosen(undefined);
    onClose?.();
  }

  return (
    <BottomSheet
      visible={visible}
      title={t('screens/DeliveryPage/reasonForNotDelivering')}
      dimColor="rgba(0, 0, 0, 0.6)"
      onClose={onClose}
      onCross={onClose && clearAndClose}
      footer={
        <Button
          btnText={t('screens/DeliveryPage/submit')}
          buttonWidth="100%"
          borderRadius={10}
          disabled={reason === undefined}
          isSubmitting={isBusy}
          onPress={() => reason !== undefined && onSubmit(reason)}
        />
      }
    >
      <RadioOptionList radioOptions={options} default={reason} setSelectedOption={setChosen} />
    </BottomSheet>
  );
}
