import { getText, type RawKey } from '@/platform/storage';

/** The value under a key that holds JSON: null when there is none, undefined when unreadable. */
export async function storedJson(key: RawKey): Promise<unknown> {
  let hasFailed = false;
  const text = await getText(key, () => (hasFailed = true));
  try {
    return hasFailed ? undefined : JSON.parse(text ?? 'null');
  } catch {
    return undefined;
  }
}
