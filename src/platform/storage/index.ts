import { type RawKey, SECRET_KEYS, type StorageKey, type WrappedKey } from './keys';
import { stores } from './stores';

export * from './keys';

/** Writes and removals that are under way, or that the device refused. They hold all the same. */
const unsaved = new Map<StorageKey, string | null>();

const storeOf = (key: StorageKey) => (SECRET_KEYS.includes(key) ? stores.secret : stores.plain);

async function read(key: StorageKey, onFailure?: (error: unknown) => void) {
  if (unsaved.has(key)) return unsaved.get(key) ?? null;
  try {
    return await storeOf(key).getItem(key);
  } catch (error) {
    onFailure?.(error);
    return null;
  }
}

async function write(key: StorageKey, text: string | null) {
  unsaved.set(key, text);
  try {
    await (text === null ? storeOf(key).removeItem(key) : storeOf(key).setItem(key, text));
    if (unsaved.get(key) === text) unsaved.delete(key);
  } catch {
    // It stays unsaved.
  }
}

// None of these ever fails: what can't be read looks like a missing key, unless `onFailure` is given.

export const getText = (key: RawKey, onFailure?: (error: unknown) => void) => read(key, onFailure);

export const setText = (key: RawKey, text: string) => write(key, text);

export const removeData = (key: StorageKey) => write(key, null);

/** False while what was last written under the key would not outlive this run. */
export const isSaved = (key: StorageKey) => !unsaved.has(key);

export async function getData<Value>(
  key: WrappedKey,
  onFailure?: (error: unknown) => void,
): Promise<Value | undefined> {
  try {
    return JSON.parse((await read(key, onFailure)) ?? 'null')?.value;
  } catch {
    return undefined;
  }
}

export async function setData(key: WrappedKey, value: unknown) {
  try {
    await write(key, JSON.stringify({ value }));
  } catch {
    // A value that has no JSON text is lost, like any other failed write.
  }
}
