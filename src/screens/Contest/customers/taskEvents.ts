import { trackContestEvent } from '../events';

const sentFrom = (screen: string) => (name: string, payload?: object) =>
  trackContestEvent(name, { screen, ...payload });

export const trackTaskEvent = sentFrom('Contest task page');
export const trackOrderedEvent = sentFrom('Ordered task page');
