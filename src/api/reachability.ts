import { apiClient } from './http';

const PROBE_TIME_OUT_MS = 8000;

/** Whether the service answers at all, with whatever status. Shows nothing and never fails. */
export async function isServiceReachable(): Promise<boolean> {
  const probe = new AbortController();
  const timer = setTimeout(() => probe.abort(), PROBE_TIME_OUT_MS);
  try {
    // With "no-cors" a browser also counts an answer that it may not read.
    await fetch(apiClient.getUri(), {
      method: 'HEAD',
      mode: 'no-cors',
      cache: 'no-store',
      signal: probe.signal,
    });
    return true;
  } catch {
    return false;
  } finally {
    clearTimeout(timer);
  }
}
