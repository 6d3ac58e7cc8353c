import type { Id, OpenRecord } from '@/api/reply';

export type WallParams = {
  Timeline: { postImageUri: string };
  NayaPost: { feedGroup: string; postImageUri: string; createdFromTemplate: boolean };
  MultiImagePickerScreen: { album: { title: string; count: number } };
  CommentsScreen: { activity: OpenRecord; postId: Id; sender: string; notificationId: Id };
  ProfileScreen: { userId: Id; userData: OpenRecord };
  UserListScreen: { type: string; viewerId: Id; userId: Id };
};
