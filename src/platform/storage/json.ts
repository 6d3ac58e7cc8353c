import { getText, type RawKey, removeData, setText } from '.';

// Bare JSON, unlike the `{value}` of `getData` and `setData`. None of these ever fails.

/** Null when there is none, undefined when it can't be read. */
export async function getJsonData(key: RawKey): Promise<unknown> {
  let hasFailed = false;
  const text = await getText(key, () => (hasFailed = true));
  try {
    return hasFailed ? undefined : JSON.parse(text ?? 'null');
  } catch {
    return undefined;
  }
}

export const saveJsonData = (key: RawKey, value: unknown) =>
  setText(key, JSON.stringify(value ?? null));

export const removeJson = (key: RawKey): void => void removeData(key);
