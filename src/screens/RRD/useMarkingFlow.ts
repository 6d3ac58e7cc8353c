import { useRef, useState } from 'react';
import { useStore } from 'react-redux';

import type { MarkingAction } from '@/api/records/delivery';
import { type Answer, type Id, listOf, type Notice } from '@/api/reply';
import { useMark } from '@/components/deliveries/useMark';
import { t } from '@/i18n';
import { showShortToast, showToast } from '@/platform/toast';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import { fetchRRDInfo, selectRrdLoad, selectRrdOverview } from '@/store/slices/rrd';
import { idToMark } from '@/store/slices/rrdMark';

import { keyOf, type Task, type TaskMark } from './marks';

/** What differs between the marking screens. */
export type MarkingSettings = {
  requests: Partial<Record<MarkingAction, (id: Id) => Answer<Notice>>>;
  /** At the press of a control, and again at the confirming button of its popup. */
  onPress?: (mark: TaskMark) => void;
  onAccepted?: (mark: TaskMark) => void;
};

/** From a press, over the service's popup and the request, to the reload or the code screen. */
export function useMarkingFlow({ requests, onPress, onAccepted }: MarkingSettings) {
  const store = useStore<RootState>();
  const { navigate } = useAppNavigation();
  const send = useMark();
  const { showModalsFor } = useAppSelector(selectRrdOverview);
  const [pending, setPending] = useState<TaskMark>();
  const onTheirWay = useRef(new Set<string>());
  const [busyKeys, setBusyKeys] = useState<string[]>([]);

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

  async function carryOut(mark: TaskMark) {
    const { kind, action, entry } = mark;
    const id = idToMark(action, entry);
    const key = keyOf(mark);
    const request = requests[action];
    if (id == null) return showShortToast(t('common/tryLater'));
    if (onTheirWay.current.has(key)) return;
    if (action === 'cancelDelivery') return navigate('ReturnCompleteOrder', { order_id: id });
    if (!request) return;

    setBusyKeys([...onTheirWay.current.add(key)]);
    await send({ kind, action, id, send: request }, (outcome) => {
      if (outcome.kind !== 'needsCode') store.dispatch(fetchRRDInfo());
      if (outcome.kind !== 'accepted') return;
      showToast('success', outcome.body?.toastMessage);
      onAccepted?.(mark);
    });
    // Without an answer the entry still looks as before, and would invite the same mark again.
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
