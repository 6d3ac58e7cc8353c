import { isScrolling } from './scrolling';

/**
 * While a finger scrolls, browsers put new frames behind all other tasks, React's slices too: however
 * short those are, none lets a frame pass. React hands its slices to `setImmediate` where one exists.
 * This one has the next slice wait for a frame as long as something scrolls.
 */
const { port1, port2 } = new MessageChannel();
const waiting: (() => void)[] = [];

const goOn = () => port2.postMessage(0);
port1.onmessage = () => waiting.shift()?.();

// A hidden page gets no frames.
addEventListener('visibilitychange', () => waiting.forEach(goOn));

Object.assign(globalThis, {
  setImmediate(task: () => void) {
    waiting.push(task);
    if (isScrolling() && !document.hidden) requestAnimationFrame(goOn);
    else goOn();
  },
});
