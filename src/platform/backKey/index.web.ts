import type { BackKey } from './types';

let listeners: (() => boolean)[] = [];

const isModalOpen = () => document.querySelector('[aria-modal="true"]') !== null;
const askListeners = () => listeners.some((listener) => listener());

let isEscapeDown = false;

// Modals and the drawer hear the key's release, so we take that: one press must do one thing.
function hearEscape(event: KeyboardEvent) {
  if (event.key !== 'Escape') return;
  // An open modal takes the key itself, as it does on Android.
  const isOurs = !isModalOpen();
  const wasPressed = isOurs && isEscapeDown && event.type === 'keyup';
  isEscapeDown = isOurs && event.type === 'keydown';
  if (!wasPressed) return;
  event.stopPropagation();
  askListeners();
}

window.addEventListener('keydown', hearEscape, { capture: true });
window.addEventListener('keyup', hearEscape, { capture: true });

// The app stands on an extra history entry: the browser's Back leaves that entry, not the page.
const isOnExtraEntry = () => window.history.state?.catchesBack === true;

function addExtraEntry() {
  if (!isOnExtraEntry()) window.history.pushState({ catchesBack: true }, '');
}

function closeModal() {
  for (const type of ['keydown', 'keyup']) {
    document.dispatchEvent(new KeyboardEvent(type, { key: 'Escape' }));
  }
  return true;
}

window.addEventListener('popstate', () => {
  if (isOnExtraEntry()) return;
  const isConsumed = isModalOpen() ? closeModal() : askListeners();
  // Forward rather than a new entry: browsers skip entries that were added without a touch.
  window.history.go(isConsumed ? 1 : -1);
});

// Where there was no earlier page to leave for, the app goes on, and needs its entry again.
window.addEventListener('click', addExtraEntry, { capture: true });

export const backKey: BackKey = {
  subscribe(listener) {
    if (listeners.length === 0) addExtraEntry();
    listeners = [listener, ...listeners];
    return () => {
      listeners = listeners.filter((other) => other !== listener);
    };
  },
};
