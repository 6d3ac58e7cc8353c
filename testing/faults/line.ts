import { type AxiosAdapter, AxiosError, type InternalAxiosRequestConfig } from 'axios';

import { apiClient } from '@/api/http';
import { timedAdapter } from '@/api/timedAdapter';

function cutOff(request: InternalAxiosRequestConfig): never {
  throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, request);
}

export function mendLine() {
  apiClient.defaults.adapter = timedAdapter;
}

afterEach(mendLine);

/** The next write to that path takes this way. It lies beneath the client and all its rules. */
function divert(path: string, way: AxiosAdapter) {
  const trap = { hasSprung: false };
  apiClient.defaults.adapter = (request) => {
    if (!apiClient.getUri(request).endsWith(path)) return timedAdapter(request);
    mendLine();
    trap.hasSprung = true;
    return way(request);
  };
  return trap;
}

/** The service takes the write, and the connection breaks before its answer. */
export const loseAnswer = (path: string) =>
  divert(path, (request) => timedAdapter(request).then(() => cutOff(request)));

/** As `loseAnswer`, and the next calls don't get out either: so many tries are cut off. */
export const loseAnswerAndLine = (path: string, tries: number) =>
  divert(path, async (request) => {
    await timedAdapter(request);
    let left = tries;
    apiClient.defaults.adapter = async (later) =>
      left-- > 0 ? cutOff(later) : timedAdapter(later);
    return cutOff(request);
  });

/** From that write on, no call gets out. */
export const goOfflineAt = (path: string) =>
  divert(path, async (request) => {
    apiClient.defaults.adapter = async (later) => cutOff(later);
    return cutOff(request);
  });

/** The service takes the write, and its answer waits for the test, not for a clock. */
export function holdAnswer(path: string) {
  const held: { release?: () => void } = {};
  divert(path, async (request) => {
    const answer = await timedAdapter(request);
    await new Promise<void>((resolve) => (held.release = resolve));
    return answer;
  });
  return held;
}

/** The write itself waits, too: it reaches the service once the test lets it. */
export function holdWrite(path: string) {
  const held: { release?: () => void } = {};
  divert(path, async (request) => {
    await new Promise<void>((resolve) => (held.release = resolve));
    return timedAdapter(request);
  });
  return held;
}
