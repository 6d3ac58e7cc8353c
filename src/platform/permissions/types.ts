export type Permission = 'location' | 'contacts' | 'camera' | 'storage' | 'notifications';

export type PermissionAnswer = 'granted' | 'denied' | 'never_ask_again';

export type Permissions = {
  /** Reads the state without asking the leader. */
  check(permission: Permission): Promise<boolean>;
  request(permission: Permission): Promise<PermissionAnswer>;
  /** Opens the app's page in the system settings. */
  openSettings(): Promise<void>;
};
