import { showAlert } from '@/platform/alert';
import { permissions } from '@/platform/permissions';

import { SharingTexts } from './hindi';

function pointToSettings() {
  showAlert(
    'Go to Settings',
    SharingTexts.needsStorage,
    [{ text: 'OK', onPress: () => void permissions.openSettings().catch(() => {}) }],
    { cancelable: true },
  );
}

async function obtainStorage(): Promise<boolean> {
  if (await permissions.check('storage')) return true;
  const answers = await permissions.requestStorage();
  if (answers.includes('never_ask_again')) pointToSettings();
  return answers.includes('granted');
}

/** Settles at once; the action runs when storage is granted, and its failure is its own to show. */
export async function runWithStoragePermission<Args extends unknown[]>(
  action: (...args: Args) => unknown,
  ...args: Args
): Promise<void> {
  obtainStorage()
    .then((isGranted) => isGranted && action(...args))
    .catch(() => {});
}
