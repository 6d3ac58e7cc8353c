import type { FamilyRoutes } from '@/routes/familyRoutes';

export const wallRoutes: FamilyRoutes = {
  Timeline: async () => (await import('./Timeline/Timeline')).Timeline,
  TimelineCrash: async () => (await import('./TimelineCrash')).TimelineCrash,
  NayaPost: async () => (await import('./NayaPost/NayaPost')).NayaPost,
  SelectAlbumScreen: async () =>
    (await import('./MultiImagePickerScreen/SelectAlbumScreen')).SelectAlbumScreen,
  MultiImagePickerScreen: async () =>
    (await import('./MultiImagePickerScreen/MultiImagePickerScreen')).MultiImagePickerScreen,
  CommentsScreen: async () => (await import('./Comments/CommentsScreen')).CommentsScreen,
  ProfileScreen: async () => (await import('./Profile/ProfileScreen')).ProfileScreen,
  UserListScreen: async () => (await import('./UserList/UserListScreen')).UserListScreen,
  Notification: async () => (await import('./Notifications/Notifications')).Notifications,
};
