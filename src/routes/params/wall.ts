/*
 * Types the parameters of the wall's routes and of the photo picker, which hands its result back
 * through a callback instead of a route parameter.
 */
import type { WallPost } from '@/api/records/wall';
import type { Id } from '@/api/reply';
import type { PhotoAlbum, PickedFile } from '@/platform/photos/types';

/** Takes the chosen photos, in the order of their choice. */
export type TakePhotos = (choice: { images: PickedFile[] }) => void;

export type WallParams = {
  Timeline: { postImageUri: string };
  NayaPost: { feedGroup: string; postImageUri: string; createdFromTemplate: boolean };
  SelectAlbumScreen: { onGoBack: TakePhotos };
  /**
   * `onGoBack` has the same type as in the album route, so one callback can serve both.
   */
  MultiImagePickerScreen: { album: PhotoAlbum; onGoBack: TakePhotos };
  CommentsScreen: { activity: WallPost; postId: Id; sender: string; notificationId: Id };
  ProfileScreen: { userId: Id; userData: { data?: { user_image?: string | null } } };
  UserListScreen: { type: string; userId: Id };
};
