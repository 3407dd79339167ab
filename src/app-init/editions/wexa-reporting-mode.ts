import { device } from '../../platform/device';
import type { ReportingMode } from '../../player';

/** Televisions of this system have no reporting of their own. */
export const getMediaTailorReportingModeConfig = (configID = '', asServer?: unknown): ReportingMode =>
  asServer === true || (device.isTV && device.system === 'ios') ? { mode: 'server' } : { mode: 'client', configID };
