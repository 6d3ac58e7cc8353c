import type { CustomerTaskType } from '@/api/records/task';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { LoadingView } from '@/components/ui/feedback/LoadingView';
import { RadioOptionList } from '@/components/ui/forms/RadioOptionList';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { colors } from '@/theme/colors';

import { KINDS } from '../kinds';

type Props = {
  subtype: CustomerTaskType;
  reasons: readonly string[];
  onChoose: (place: number) => void;
};

export function ReasonList({ subtype, reasons, onChoose }: Props) {
  const dispatch = useDispatch();
  const { request, select } = KINDS[subtype].reasons;
  const isLoading = useAppSelector((state) => select(state).api.pending);

  if (reasons.length === 0) {
    if (isLoading) return <LoadingView compact />;
    return <FailedLoad compact onRetry={() => dispatch(request.pending())} />;
  }
  return (
    <RadioOptionList
      fromPlTask
      labelColor={colors.mediumBlack}
      radioOptions={reasons.map((text, place) => ({ text, key: place + 1 }))}
      setSelectedOption={(key) => onChoose(key - 1)}
    />
  );
}
