/**
 * A press belongs to what lay under the finger when it came down, as on Android. A browser looks
 * again when the finger lifts: if the page has moved meanwhile, the press is lost, or a neighbour
 * gets it.
 */
const PRESSABLE = 'button, a, input, textarea, select, label, [tabindex]:not(dialog)';
const ASLEEP = ':disabled, [aria-disabled=true]';
const MOST_TRAVEL = 10;

/** `slept`: the control was disabled. If it wakes under the finger, it has not been pressed. */
type Press = { pointerId: number; on: Element | null; slept?: boolean; x: number; y: number };
let press: Press | undefined;

const pressableAround = (target: EventTarget | null) =>
  target instanceof Element ? target.closest(PRESSABLE) : null;

const pressableUnder = ({ x, y }: Press) => pressableAround(document.elementFromPoint(x, y));

function give({ on, slept }: Press) {
  if (slept || !(on instanceof HTMLElement) || !on.isConnected) return;
  on.focus({ preventScroll: true });
  on.click();
}

function begin({ isPrimary, button, target, pointerId, clientX: x, clientY: y }: PointerEvent) {
  const on = pressableAround(target);
  const isPress = isPrimary && button === 0;
  press = isPress ? { pointerId, on, slept: on?.matches(ASLEEP), x, y } : undefined;
}

const forget = () => (press = undefined);

function follow({ clientX, clientY }: PointerEvent) {
  if (!press || press.slept) return;
  if (Math.hypot(clientX - press.x, clientY - press.y) > MOST_TRAVEL) forget();
}

function end({ pointerType }: PointerEvent) {
  const ended = press;
  if (!ended || pointerType !== 'mouse') return;
  // A mouse's click follows at once, or never: what it was pressed on has gone.
  setTimeout(() => {
    if (press !== ended) return;
    press = undefined;
    give(ended);
  });
}

/** Keys, screen readers and our own `click()` have no pointer. Some browsers name none at all. */
function isClickOf({ pointerId }: Press, event: Partial<PointerEvent>) {
  return event.pointerId === undefined ? !!event.detail : event.pointerId === pointerId;
}

function hear(event: PointerEvent) {
  const ended = press;
  if (!ended || !isClickOf(ended, event)) return;
  press = undefined;
  const hasWoken = ended.slept && !ended.on?.matches(ASLEEP);
  // Where nothing has moved, the browser may have given a near miss to the button beside it.
  const isRight = [pressableAround(event.target), pressableUnder(ended)].includes(ended.on);
  if (isRight && !hasWoken) return;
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
addEventListener('pointermove', follow, true);
addEventListener('pointerup', end, true);
addEventListener('pointercancel', forget, true);
addEventListener('contextmenu', forget, true);
addEventListener('click', hear, true);

export {};
