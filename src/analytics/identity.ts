import type { LeaderUser } from '@/api/records/leader';
import { advertising } from '@/platform/advertising';
import { crashLog, crashReporter } from '@/platform/crash';

import { setUser } from './AnalyticsTracker';

type CrashIdentity = { userId: string; attributes: Record<string, string> };

export async function setupCrashlytics({ userId, attributes }: CrashIdentity) {
  await Promise.all([crashLog.setUserId(userId), crashLog.setAttributes(attributes)]);
}

/** Tells the crash, engagement and advertising services whose phone this is. */
export async function setBugsnagCrashlytics(me: LeaderUser) {
  const { name, phone_number, version_code, version_name } = me;
  const id = String(me.id ?? '');

  crashReporter.setUser({ id, name: name ?? undefined });
  setUser(me.id, me);
  advertising.setUserId(id);
  await setupCrashlytics({
    userId: id,
    attributes: { user_name: name ?? '', phone_number: String(phone_number ?? '') },
  });
  crashReporter.addMetadata('otherInfo', { phone_number, version_code, version_name });
}
