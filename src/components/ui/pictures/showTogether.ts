import { flushSync } from 'react-dom';

import { isScrolling } from '@/platform/framesFirst/scrolling';

const GROUP_MS = 300;

let waiting: (() => void)[] = [];

function showAll() {
  const group = waiting;
  waiting = [];
  flushSync(() => group.forEach((show) => show()));
}

/** While the page scrolls, each picture that arrives would cost it a frame: they show in groups. */
export function showTogether(show: () => void) {
  if (!isScrolling()) return show();
  if (waiting.length === 0) setTimeout(showAll, GROUP_MS);
  waiting.push(show);
}
