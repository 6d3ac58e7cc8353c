/*
 * Chooses between three views from two facts: the contacts permission and the state of the list
 * load. The load is enabled only once the permission is true, so the phone book is not read before
 * the user has agreed.
 */
import { useLoad } from '@/behaviour/useLoad';
import { useAppSelector } from '@/store/hooks';
import { selectAppSettings } from '@/store/slices/configReducer';

import { InviteView } from './InviteView';
import { loadInviteList } from './loadInviteList';
import { PermissionView } from './PermissionView';
import { SyncView } from './SyncView';
import { useContactsPermission } from './useContactsPermission';

const USUAL_DAYS_KEPT = 7;

/** The last step of the early journey. A link opens it from Home too. */
export function InviteFriends() {
  const isGranted = useContactsPermission();
  const daysKept = useAppSelector(
    (state) => selectAppSettings(state).INVITE_FRIENDS_EXPIRES_IN_DAY ?? USUAL_DAYS_KEPT,
  );
  const list = useLoad(async () => ({ data: await loadInviteList(daysKept) }), [], {
    enabled: isGranted === true,
  });

  // Undefined means the permission is still being looked up; drawing nothing keeps PermissionView
  // from flashing up for someone who has already agreed.
  if (isGranted === undefined) return null;
  if (!isGranted) return <PermissionView />;
  return list.isLoading ? <SyncView /> : <InviteView list={list} />;
}
