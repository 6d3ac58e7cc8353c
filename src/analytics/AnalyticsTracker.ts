import { recordInOutbox } from '@/platform/localService';

export function trackEvent(name: string, payload?: object): void {
  recordInOutbox('event', { name, payload });
}
