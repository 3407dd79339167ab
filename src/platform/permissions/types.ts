export type Permission = 'microphone' | 'speech-recognition' | 'notifications';
/** "undetermined": the viewer hasn't been asked yet. */
export type PermissionStatus = 'granted' | 'denied' | 'undetermined' | 'unavailable';

export interface Permissions {
  /** The statuses in the order of the list. */
  check(permissions: readonly Permission[]): Promise<PermissionStatus[]>;
  /** Asks the viewer for those that need it. */
  request(permissions: readonly Permission[]): Promise<PermissionStatus[]>;
}
