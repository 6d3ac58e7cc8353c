import type { BackKey } from './types';

let listeners: (() => boolean)[] = [];

window.addEventListener('keydown', ({ key, repeat }) => {
  // An open modal takes the key itself, as it does on Android.
  if (key !== 'Escape' || repeat || document.querySelector('[aria-modal="true"]')) return;
  listeners.some((listener) => listener());
});

export const backKey: BackKey = {
  subscribe(listener) {
    listeners = [listener, ...listeners];
    return () => {
      listeners = listeners.filter((other) => other !== listener);
    };
  },
};
