import { useState } from 'react';

import type { WalletFilter, WalletPeriod } from '@/api/records/wallet';
import { Button } from '@/components/ui/buttons/Button';
import { RadioOptionList } from '@/components/ui/forms/RadioOptionList';
import { BottomSheet } from '@/components/ui/modals/BottomSheet';
import { useT } from '@/i18n';
import { writeDay } from '@/i18n/dates';
import { useAppSelector } from '@/store/hooks';
import { selectWallet } from '@/store/slices/wallet';

import { DatePicker, getDates } from './DatePicker';

type Props = {
  isApplying: boolean;
  onApply: (key: string | undefined, period: WalletPeriod) => void;
  onClose: () => void;
};

const CUSTOM = 'custom';

function pickedDays(dates: WalletPeriod): WalletPeriod {
  const [from, to] = getDates(dates, new Date());
  return { fromDate: writeDay(from), toDate: writeDay(to) };
}

/** A choice is the sheet's own until it is applied. */
export function FilterSheet({ isApplying, onApply, onClose }: Props) {
  const t = useT();
  const { filters, currentFilter } = useAppSelector(selectWallet);
  const [chosen, setChosen] = useState<WalletFilter>(currentFilter);
  const { key, fromDate, toDate } = chosen;
  const isCustom = key === CUSTOM;

  const applyButton = (
    <Button
      btnText={t('common/apply')}
      buttonWidth="100%"
      borderRadius={10}
      disabled={!isCustom && !(fromDate && toDate)}
      isSubmitting={isApplying}
      disallowClickWhileSubmitting
      onPress={() => onApply(key, isCustom ? pickedDays(chosen) : { fromDate, toDate })}
    />
  );

  return (
    <BottomSheet
      visible
      title={t('common/filter')}
      onClose={onClose}
      closeOnBackdrop={false}
      footer={applyButton}
    >
      <RadioOptionList
        showRadioInLast
        radioOptions={filters.map((filter) => ({ key: filter.key ?? '', text: filter.text }))}
        default={key}
        disabled={isApplying}
        setSelectedOption={(option) =>
          option !== key && setChosen(filters.find((filter) => filter.key === option) ?? chosen)
        }
      />
      {isCustom && (
        <DatePicker
          dates={chosen}
          handleDateChanged={(kind, date) => setChosen({ ...chosen, [kind]: writeDay(date) })}
        />
      )}
    </BottomSheet>
  );
}
