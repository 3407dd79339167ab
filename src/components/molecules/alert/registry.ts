import type { ComponentType } from 'react';
import { type KsAlertProps, KsDefaultAlert } from './KsDefaultAlert';

type AlertComponent = ComponentType<KsAlertProps>;

/** Alerts by style key. The application may add its own. */
export const alertRecord: Record<string, AlertComponent> = { default: KsDefaultAlert, alertStyle1: KsDefaultAlert };

export function registerCustomAlert(key: string, component: AlertComponent) {
  alertRecord[key] = component;
}

export function registerCustomAlerts(alerts: Record<string, AlertComponent>) {
  Object.assign(alertRecord, alerts);
}

export const alertStyleSelector = (key?: string): AlertComponent =>
  (key && Object.hasOwn(alertRecord, key) && alertRecord[key]) || KsDefaultAlert;
