/**
 * A press belongs to what lay under the finger when it came down, as on Android. A browser looks
 * again when the finger lifts: if a late picture has moved the page meanwhile, the press is lost, or
 * a neighbour gets it.
 */
const PRESSABLE = 'button, a, input, textarea, select, label, [tabindex]';
const MOST_TRAVEL = 10;

type Press = { on: Element | null; x: number; y: number };
let press: Press | undefined;

const pressableAt = ({ target }: Event) =>
  target instanceof Element ? target.closest(PRESSABLE) : null;

const hasStayed = ({ x, y }: Press, event: MouseEvent) =>
  Math.hypot(event.clientX - x, event.clientY - y) < MOST_TRAVEL;

function give({ on }: Press) {
  if (on instanceof HTMLElement) on.click();
}

function begin(event: PointerEvent) {
  const isPress = event.isPrimary && event.button === 0;
  press = isPress ? { on: pressableAt(event), x: event.clientX, y: event.clientY } : undefined;
}

function end(event: PointerEvent) {
  const ended = press;
  if (!ended || event.pointerType !== 'mouse' || !hasStayed(ended, event)) return;
  // A mouse's click follows at once, or never: what it was pressed on has gone.
  setTimeout(() => {
    if (press !== ended) return;
    press = undefined;
    if (ended.on?.isConnected) give(ended);
  });
}

function hear(event: MouseEvent) {
  const ended = press;
  press = undefined;
  if (!ended || !event.isTrusted || !hasStayed(ended, event)) return;
  const isMoved = pressableAt(event) !== ended.on && (!ended.on || ended.on.isConnected);
  if (!isMoved) return;
  event.stopImmediatePropagation();
  event.preventDefault();
  give(ended);
}

/**
 * A press also leaves a caret, unseen, in the text beneath. Once another screen covers that text,
 * Chromium looks for the caret's place in every frame of a scroll, through the whole hidden screen.
 */
function dropCaret() {
  const selection = getSelection();
  const isTyping = document.activeElement?.matches('input, textarea');
  if (selection?.type === 'Caret' && !isTyping) selection.removeAllRanges();
}

addEventListener('click', dropCaret, true);
addEventListener('pointerdown', begin, true);
addEventListener('pointerup', end, true);
addEventListener('pointercancel', () => (press = undefined), true);
addEventListener('click', hear, true);

export {};
