import { nativeModule } from '../../platform/native';

/** Modules of the library that editions may use as they are; null where the host has none. */
export const downloadManager = nativeModule('KsZorDownloadManager');
export const networkSpeedDetector = nativeModule('KsZorNetworkSpeedDetector');
