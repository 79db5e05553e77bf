/** "blocked": refused for good, so that only the system's settings can grant it. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'limited' | 'unavailable';

export interface Permission {
  /** Reads the answer that stands, without asking the user. */
  status(): Promise<PermissionStatus>;
  request(): Promise<PermissionStatus>;
}

export interface Permissions {
  notification: Permission;
  /** Following the user across apps, on platforms that ask about it. */
  tracking: Permission;
  /** Writing to shared storage; newer Androids need none for the gallery. */
  storageWrite: Permission;
  camera: Permission;
  /** The system's page about the notifications of this app. */
  openNotificationSettings(): void;
  /** The system's page about this app, with all that it is allowed. */
  openAppSettings(): void;
}
