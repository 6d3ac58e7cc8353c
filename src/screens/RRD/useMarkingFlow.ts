import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useStore } from 'react-redux';

import { outcomeOf } from '@/api/outcome';
import type { MarkingAction } from '@/api/records/delivery';
import { type Answer, type Id, listOf, type Notice } from '@/api/reply';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { ifLost } from '@/behaviour/ifLost';
import { t } from '@/i18n';
import { showShortToast, showToast } from '@/platform/toast';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector, useDispatch } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import { fetchRRDInfo, selectRrdLoad, selectRrdOverview } from '@/store/slices/rrd';

import { idOf, keyOf, type Mark, type Task } from './marks';

/** What differs between the marking screens. */
export type MarkingSettings = {
  requests: Partial<Record<MarkingAction, (id: Id) => Answer<Notice>>>;
  /** At the press of a control, and again at the confirming button of its popup. */
  onPress?: (mark: Mark) => void;
  onAccepted?: (mark: Mark) => void;
};

/** From a press, over the service's popup and the request, to the reload or the code screen. */
export function useMarkingFlow({ requests, onPress, onAccepted }: MarkingSettings) {
  const store = useStore<RootState>();
  const dispatch = useDispatch();
  const { navigate, isFocused } = useAppNavigation();
  const screen = useNavigation();
  const { showModalsFor } = useAppSelector(selectRrdOverview);
  const [pending, setPending] = useState<Mark>();
  const onTheirWay = useRef(new Set<string>());
  const [busyKeys, setBusyKeys] = useState<string[]>([]);
  const reload = () => dispatch(fetchRRDInfo());

  const endOfReload = () =>
    new Promise<void>((resolve) => {
      const stopWatching = store.subscribe(look);
      function look() {
        if (selectRrdLoad(store.getState()) === 'asking') return;
        stopWatching();
        resolve();
      }
      look();
    });

  const untilBackInView = () =>
    new Promise<void>((resolve) => {
      const stopListening = screen.addListener('focus', () => {
        stopListening();
        resolve();
      });
    });

  async function send(mark: Mark, id: Id, request: (id: Id) => Answer<Notice>) {
    // An id that can't stand in a path makes the operation throw at once.
    const call = ifLost((async () => request(id))(), reload);
    const outcome = outcomeOf(await call.catch(() => undefined));
    if (outcome.kind === 'needsCode') {
      const { otpLength, otpText } = outcome;
      if (!isFocused()) return;
      navigate('OTPVerification', { action: mark.action, id, otpLength, otpText });
      return untilBackInView();
    }
    const accepted = await ifAccepted(call);
    if (!accepted) return;
    reload();
    showToast('success', accepted.body?.toastMessage);
    onAccepted?.(mark);
  }

  async function carryOut(mark: Mark) {
    const id = idOf(mark);
    const key = keyOf(mark);
    const request = requests[mark.action];
    if (id == null) return showShortToast(t('common/tryLater'));
    if (onTheirWay.current.has(key)) return;
    if (mark.action === 'cancelDelivery') return navigate('ReturnCompleteOrder', { order_id: id });
    if (!request) return;

    setBusyKeys([...onTheirWay.current.add(key)]);
    await send(mark, id, request);
    // Until then the entry still looks as before, and would invite the same mark again.
    await endOfReload();
    onTheirWay.current.delete(key);
    setBusyKeys([...onTheirWay.current]);
  }

  function runMarkingAction(action: MarkingAction, task: Task) {
    const mark = { ...task, action };
    onPress?.(mark);
    if (onTheirWay.current.has(keyOf(task))) return;
    if (listOf(showModalsFor).includes(action)) setPending(mark);
    else void carryOut(mark);
  }

  function confirm() {
    if (!pending) return;
    onPress?.(pending);
    void carryOut(pending);
  }

  return {
    runMarkingAction,
    isBusy: (task: Task) => busyKeys.includes(keyOf(task)),
    /** The action that waits for an answer to its popup. */
    pendingAction: pending?.action,
    confirm,
    closePopup: () => setPending(undefined),
  };
}

export type MarkingFlow = ReturnType<typeof useMarkingFlow>;
