import { getText, setText } from '../storage';
import { randomUuid } from '.';

let id: Promise<string> | undefined;

async function readOrDraw() {
  const kept = await getText('installationId');
  if (kept) return kept;
  const drawn = randomUuid();
  await setText('installationId', drawn);
  return drawn;
}

/** Names this installation until the app's data are removed. */
export const getInstallationId = () => (id ??= readOrDraw());
