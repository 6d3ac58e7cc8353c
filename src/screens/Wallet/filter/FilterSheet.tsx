import type { WalletPeriod } from '@/api/records/wallet';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { Button } from '@/components/ui/buttons/Button';
import { RadioOptionList } from '@/components/ui/forms/RadioOptionList';
import { BottomSheet } from '@/components/ui/modals/BottomSheet';
import { loadWalletSummary } from '@/effects/walletSummary';
import { useT } from '@/i18n';
import { writeDay } from '@/i18n/dates';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectWallet, setCurrentFilter } from '@/store/slices/wallet';

import type { DateRange } from '../period';
import { DatePicker, getDates } from './DatePicker';

type Props = { onClose: () => void; onApplyFilter?: (range: DateRange) => void };

const CUSTOM = 'custom';

function pickedDays(dates: WalletPeriod): WalletPeriod {
  const [from, to] = getDates(dates, new Date());
  return { fromDate: writeDay(from), toDate: writeDay(to) };
}

/** A choice is in the store at once. The host hears of it on Apply; the sheet waits for the summary. */
export function FilterSheet({ onClose, onApplyFilter }: Props) {
  const t = useT();
  const dispatch = useDispatch();
  const { filters, currentFilter } = useAppSelector(selectWallet);
  const { key, fromDate, toDate } = currentFilter;
  const { run, isBusy } = useOneAtATime();

  async function apply() {
    const period = key === CUSTOM ? pickedDays(currentFilter) : { fromDate, toDate };
    if (key === CUSTOM) dispatch(setCurrentFilter(key, period));
    const summary = loadWalletSummary(period);
    onApplyFilter?.({ from: period.fromDate, to: period.toDate });
    if (await summary) onClose();
  }

  const applyButton = (
    <Button
      btnText={t('common/apply')}
      buttonWidth="100%"
      borderRadius={10}
      disabled={key !== CUSTOM && !(fromDate && toDate)}
      isSubmitting={isBusy}
      onPress={() => void run(apply)}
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
        disabled={isBusy}
        setSelectedOption={(chosen) => chosen !== key && dispatch(setCurrentFilter(chosen))}
      />
      {key === CUSTOM && (
        <DatePicker
          dates={currentFilter}
          handleDateChanged={(kind, date) =>
            dispatch(setCurrentFilter(key, { fromDate, toDate, [kind]: writeDay(date) }))
          }
        />
      )}
    </BottomSheet>
  );
}
