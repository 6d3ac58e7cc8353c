import { isServiceReachable } from '@/api/reachability';
import { appState } from '@/platform/appState';
import { network } from '@/platform/network';

const WHILE_REACHABLE_MS = 60_000;
const WHILE_UNREACHABLE_MS = 3000;
const SECOND_OPINION_MS = 1000;

/** Asks the service whether it can be reached: now, on every change of the link, and in between. */
export function watchReachability(report: (isReachable: boolean) => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let latestQuestion = 0;
  let hasLink = true;
  let misses = 0;

  function pause() {
    clearTimeout(timer);
    latestQuestion++;
  }

  async function ask() {
    pause();
    const question = latestQuestion;
    const isReachable = await isServiceReachable();
    if (question !== latestQuestion) return;

    misses = isReachable ? 0 : misses + 1;
    // One lost request on a weak link is no reason to cover the app.
    if (hasLink && misses === 1) {
      timer = setTimeout(ask, SECOND_OPINION_MS);
      return;
    }
    timer = setTimeout(ask, isReachable ? WHILE_REACHABLE_MS : WHILE_UNREACHABLE_MS);
    report(isReachable);
  }

  const subscriptions = [
    network.subscribe((link) => {
      hasLink = link;
      if (appState.current() === 'active') void ask();
    }),
    appState.subscribe((state) => (state === 'active' ? void ask() : pause())),
  ];
  void ask();

  return {
    ask,
    stop() {
      pause();
      subscriptions.forEach((unsubscribe) => unsubscribe());
    },
  };
}
