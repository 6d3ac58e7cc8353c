/*
 * Opens the wall screens on seeded content; the profile and the follower list share one neighbour,
 * while the image picker gets an empty album.
 */
import { NEIGHBOURS } from '../../service/wall/members';
import type { Visits } from './types';

const userId = NEIGHBOURS.meena.id;

export const wallVisits: Visits = {
  CommentsScreen: { params: { postId: 'hundred-orders' } },
  ProfileScreen: { params: { userId } },
  UserListScreen: { params: { type: 'Follower', userId } },
  MultiImagePickerScreen: { params: { album: { title: 'Camera', count: 0 } } },
};
