import type { Permission, PermissionStatus, Permissions } from './types';

export type * from './types';

const STATUS: Record<string, PermissionStatus> = { granted: 'granted', denied: 'denied' };
const statusOf = (state: string) => STATUS[state] ?? 'undetermined';

const checkMicrophone = async (): Promise<PermissionStatus> => {
  if (!navigator.mediaDevices) return 'unavailable';
  try {
    return statusOf((await navigator.permissions.query({ name: 'microphone' as PermissionName })).state);
  } catch {
    return 'undetermined'; // not every browser tells before it's asked
  }
};
const requestMicrophone = async (): Promise<PermissionStatus> => {
  if (!navigator.mediaDevices) return 'unavailable';
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ audio: true });
    for (const track of stream.getTracks()) track.stop();
    return 'granted';
  } catch {
    return 'denied';
  }
};
const hasNotifications = () => typeof Notification !== 'undefined';

// Recognition has no permission of its own in browsers: it comes with the microphone.
const CHECK: Record<Permission, () => Promise<PermissionStatus>> = {
  microphone: checkMicrophone,
  'speech-recognition': checkMicrophone,
  notifications: async () => (hasNotifications() ? statusOf(Notification.permission) : 'unavailable'),
};
const REQUEST: Record<Permission, () => Promise<PermissionStatus>> = {
  microphone: requestMicrophone,
  'speech-recognition': requestMicrophone,
  notifications: async () => (hasNotifications() ? statusOf(await Notification.requestPermission()) : 'unavailable'),
};

const inTurn = async (list: readonly Permission[], ask: (permission: Permission) => Promise<PermissionStatus>) => {
  const statuses: PermissionStatus[] = [];
  for (const permission of list) statuses.push(await ask(permission)); // one question at a time
  return statuses;
};

export const permissions: Permissions = {
  check: (list) => inTurn(list, (permission) => CHECK[permission]()),
  request: (list) =>
    inTurn(list, async (permission) => {
      const status = await CHECK[permission]();
      return status === 'undetermined' ? REQUEST[permission]() : status;
    }),
};
