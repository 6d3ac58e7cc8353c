import { permissions } from '@/platform/permissions';

async function areBothGranted() {
  const held = await Promise.all([permissions.check('camera'), permissions.check('storage')]);
  if (held.every(Boolean)) return true;
  const answers = [await permissions.request('camera'), await permissions.request('storage')];
  return answers.every((answer) => answer === 'granted');
}

/** Fails when either is refused, and shows nothing: the message is the caller's. */
export async function requestCameraStoragePermissions(): Promise<void> {
  if (!(await areBothGranted().catch(() => false))) throw new Error('permissions not granted');
}
