import { device } from '../../platform/device';
import { openSettings } from '../../platform/links';
import { nativeModule } from '../../platform/native';

/** The system's notification settings of the application, or else its page in the system settings. */
export async function openNotificationSettings(): Promise<void> {
  const settings = device.system === 'android' ? nativeModule('NotificationSettingsModule') : undefined;
  try {
    await (settings ? settings.openNotificationSettings() : openSettings());
  } catch {
    await openSettings().catch(() => undefined);
  }
}
