/*
 * Keeps a session open with the service while a wall route is in view. A timer ticks as long as
 * the leader stays there, and each tick starts a session, ends a stale one, replaces an old one or
 * moves the heartbeat. The session lives in a module variable and is mirrored in storage, so one
 * that was cut off can be ended by a later run of the app.
 */
import { bodyOf } from '@/api/outcome';
import type { Id } from '@/api/reply';
import { endWallSession, startWallSession } from '@/api/wall';
import { getText, setText } from '@/platform/storage';
import { selectUserToken } from '@/store/slices/auth';
import { selectAppSettings } from '@/store/slices/configReducer';
import { store } from '@/store/store';

type WallSessionParams = {
  lastSessionId?: Id;
  /** The last heartbeat, which counts as the session's end. */
  lastTimestamp?: number;
  /** When the session was opened. */
  lastApiTimestamp?: number;
  isSessionRunning?: boolean;
};

const WALL_ROUTES = [
  'Timeline',
  'NayaPost',
  'Notification',
  'CommentsScreen',
  'ProfileScreen',
  'ImageModal',
  'UserListScreen',
];

let session: WallSessionParams = {};
let restoring: Promise<void> | undefined;
let isOnWall = false;
let nextTick: ReturnType<typeof setTimeout> | undefined;

const settings = () => selectAppSettings(store.getState());

// Measuring must never disturb the leader.
const ignore = () => {};

function restore() {
  // All callers share one read, so a stored text can't overwrite a session that has changed since.
  // An unreadable text leaves the session empty.
  restoring ??= getText('plWallSessionParams')
    .then((text) => void (session = { ...JSON.parse(text ?? '{}') }))
    .catch(ignore);
  return restoring;
}

function save(fields: WallSessionParams) {
  session = { ...session, ...fields };
  void setText('plWallSessionParams', JSON.stringify(session));
}

async function endSession() {
  await restore();
  const { isSessionRunning, lastSessionId, lastTimestamp } = session;
  if (!isSessionRunning) return;
  // Marked as ended before the request goes out, so a second call meanwhile finds nothing to end.
  save({ isSessionRunning: false });
  if (lastSessionId && selectUserToken(store.getState()))
    await endWallSession(lastSessionId, lastTimestamp);
}

async function startSession() {
  const lastSessionId = bodyOf(await startWallSession()).data?._id;
  if (!lastSessionId) return;
  const now = Date.now();
  save({ lastSessionId, lastTimestamp: now, lastApiTimestamp: now, isSessionRunning: true });
  // The leader may have left while the request was under way. The `endSession` of that moment
  // found no running session, so this one is closed here.
  if (!isOnWall) await endSession();
}

async function tick() {
  await restore();
  const { isSessionRunning, lastTimestamp, lastApiTimestamp } = session;
  const limits = settings().WALL_SESSION_TRACKING;
  const now = Date.now();

  // A failed start leaves the session as it was, so the next tick tries again. A heartbeat older
  // than the threshold means that the ticks had stopped, so the session ends at that heartbeat. A
  // session past the polling threshold is replaced by a new one without an end call.
  if (!isSessionRunning || !lastTimestamp || !lastApiTimestamp) await startSession();
  else if (now - lastTimestamp > (limits?.threshold ?? 10_000)) await endSession();
  else if (now - lastApiTimestamp >= (limits?.pollingThreshold ?? 60_000)) await startSession();
  else save({ lastTimestamp: now });
}

function armTick() {
  // The next tick is armed only once the last has settled, and clearing first keeps a route change
  // from leaving two timers.
  clearTimeout(nextTick);
  if (!isOnWall) return;
  nextTick = setTimeout(
    () => tick().catch(ignore).then(armTick),
    settings().WALL_SESSION_TRACKING?.interval ?? 3000,
  );
}

/** Measures time on the wall. Hears every route that comes into view; any other name ends the visit. */
export function trackWallSession(routeName: string): void {
  isOnWall = WALL_ROUTES.includes(routeName);
  if (settings().ENABLE_WALL_SESSION_TRACKING === false) return;
  armTick();
  if (!isOnWall) endSession().catch(ignore);
}
