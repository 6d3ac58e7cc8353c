import type { WallPost } from '@/api/records/wall';
import type { Id } from '@/api/reply';

export type WallParams = {
  Timeline: { postImageUri: string };
  NayaPost: { feedGroup: string; postImageUri: string; createdFromTemplate: boolean };
  MultiImagePickerScreen: { album: { title: string; count: number } };
  CommentsScreen: { activity: WallPost; postId: Id; sender: string; notificationId: Id };
  ProfileScreen: { userId: Id; userData: { data?: { user_image?: string | null } } };
  UserListScreen: { type: string; userId: Id };
};
