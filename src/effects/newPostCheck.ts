import { bodyOf } from '@/api/outcome';
import { getAllPostData } from '@/api/wall';
import { readDate } from '@/i18n/dates';
import { getText } from '@/platform/storage';
import { setIndicator } from '@/store/slices/wall';
import { store } from '@/store/store';

async function hasNewPost() {
  const newest = bodyOf(await getAllPostData({}, [], { isQuiet: true })).results?.[0];
  const lastLook = Number((await getText('WALL_LAST_ACCESSED_TS_KEY')) ?? 0);
  return Number(readDate(newest?.created_at) ?? 0) > lastLook;
}

/** Marks the community tab when the newest post came after the leader's last look. Never fails. */
export async function checkNewWallPosts() {
  store.dispatch(setIndicator({ indicatorFlag: false }));
  if (await hasNewPost().catch(() => false)) store.dispatch(setIndicator({ indicatorFlag: true }));
}
