export type Permission =
  'location' | 'contacts' | 'camera' | 'storage' | 'photos' | 'notifications';

export type PermissionAnswer = 'granted' | 'denied' | 'never_ask_again';

/** Android shows it before its own question, once the leader has refused that. */
export type Rationale = Record<
  'title' | 'message' | 'buttonNeutral' | 'buttonNegative' | 'buttonPositive',
  string
>;

/** A permission that the system doesn't have (storage from Android 13 on) counts as granted. */
export type Permissions = {
  /** Reads the state without asking the leader. */
  check(permission: Permission): Promise<boolean>;
  /** Only the camera takes a rationale. */
  request(permission: Permission, rationale?: Rationale): Promise<PermissionAnswer>;
  /** Storage is two permissions, for writing and for reading: asks in turn, gives each answer. */
  requestStorage(): Promise<PermissionAnswer[]>;
  /** Refused, and the app may not ask again. Reads without asking. */
  areNotificationsBlocked(): Promise<boolean>;
  /** Opens the app's page in the system settings. */
  openSettings(): Promise<void>;
  /** Opens a settings page by name: "notification", "location", "wifi", …. Fails for an unknown one. */
  openSettingsPage(name: string): Promise<void>;
};
