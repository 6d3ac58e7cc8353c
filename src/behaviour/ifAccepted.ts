import { bodyOf } from '@/api/outcome';
import { isUntold } from '@/api/policy';
import type { Answer } from '@/api/reply';
import { t } from '@/i18n';
import { showShortToast } from '@/platform/toast';

/** The try-later toast, for a failure about which the client kept silent. */
export function tellIfUntold(error: unknown): undefined {
  if (isUntold(error)) showShortToast(t('common/tryLater'));
}

/** For a call that a press waits for. Nothing when it failed: the leader has then been told, once. */
export async function ifAccepted<Body>(call: Answer<Body>): Promise<{ body: Body } | undefined> {
  try {
    return { body: bodyOf(await call) };
  } catch (error) {
    return tellIfUntold(error);
  }
}
