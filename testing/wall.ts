/*
 * Helps tests of the wall: `wallPost` builds a post with defaults, and the other two make a list
 * refresh, either by its own paging or by leaving the screen and coming back.
 */
import { act, screen } from '@testing-library/react-native';

import type { WallPost } from '@/api/records/wall';
import { NavigationService } from '@/routes/NavigationService';

/**
 * `fields` is spread last and overrides any default. The text and timestamp follow from the id, so
 * `wallPost('a')` has the content "Text of a" and the timestamp "a-ts".
 */
export const wallPost = (uuid: string, fields: Partial<WallPost> = {}): WallPost => ({
  uuid,
  type: 'post',
  content: `Text of ${uuid}`,
  attachments: [],
  author: { id: 102, name: 'Meena Yadav' },
  is_reviewed: true,
  updated_at_ts: `${uuid}-ts`,
  ...fields,
});

export async function pullList() {
  // `find` throws unless exactly one match turns up, so the screen must show a single list with
  // `paging`.
  const list = screen.UNSAFE_root.find((node) => Boolean(node.props.paging));
  await act(async () => list.props.paging.refresh());
}

export async function leaveAndReturn() {
  // Each move has its own `act`, so the effects of leaving are flushed before the return begins.
  await act(async () => NavigationService.navigate('PageNotFound'));
  await act(async () => void NavigationService.goBack());
}
