import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';

import { notifyForOOS } from '@/api/catalogue';
import type { Id } from '@/api/reply';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { useFreshState } from '@/behaviour/useFreshState';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { requestForOosSkus, selectIsOosNotified, selectOosProducts } from '@/store/slices/products';

import { NotifiedNote, NotifyMeButton } from './NotifyMeButton';

type Props = {
  skuId?: Id;
  /** Shows the note at the press already; a failure takes it back. */
  atOnce?: boolean;
  /** A spinner stands in the button's place until the service has answered. */
  showsWait?: boolean;
  noteText?: string;
  buttonWidth?: DimensionValue;
  style?: StyleProp<ViewStyle>;
};

const NOTE_WIDTH = 170;

function NotifyMeOf({ skuId = '', atOnce, showsWait, noteText, buttonWidth, style }: Props) {
  const dispatch = useDispatch();
  const isOnRecord = useAppSelector((state) => selectIsOosNotified(state, skuId));
  // The leader's own word counts only until the service's list comes anew.
  const [hasAsked, setAsked] = useFreshState(useAppSelector(selectOosProducts), false);
  const { run, isBusy } = useOneAtATime();

  async function ask() {
    if (atOnce) setAsked(true);
    const isAccepted = !!(await ifAccepted(notifyForOOS({ sku_id: skuId })));
    setAsked(isAccepted);
    if (isAccepted) dispatch(requestForOosSkus());
  }

  if (isOnRecord || hasAsked)
    return <NotifiedNote width={NOTE_WIDTH} text={noteText} style={style} />;
  if (showsWait && isBusy) return <Spinner size="small" style={style} />;
  return <NotifyMeButton width={buttonWidth} style={style} onPress={() => void run(ask)} />;
}

/** The button that asks to hear of a SKU's return, then the note that says so. */
export function NotifyMe(props: Props) {
  // Keyed, so that a late reply never marks the next product of a recycled row.
  return <NotifyMeOf key={props.skuId} {...props} />;
}
