import type { Services } from '../context';
import type { Session } from '../state';
import type { Account, Device } from './accounts';
import { isRecord, Refused, sessionExpired, text } from './operation';

const ONCE_SECONDS = 900;

/** The devices of an account; the one that asks is marked. */
export const deviceList = (account: Account, serialNo?: string) =>
  account.devices.map((device) => ({ ...device, isSessionDevice: device.serialNo === serialNo }));

/** Registers the device that signs in, or refuses it with the list of those that could make room. */
export function registerDevice(services: Services, account: Account, details: unknown): Device {
  const about = isRecord(details) ? details : {};
  const serialNo = text(about.serialNo);
  if (!serialNo) throw new Refused('eV2101', 'The device has no serial number');
  const held = account.devices.find((device) => device.serialNo === serialNo);
  const others = account.devices.filter((device) => device !== held && device.status === 'Active');
  if (held?.status !== 'Active' && others.length >= services.settings.maxDevices) {
    throw new Refused('eV2143', 'You have reached the maximum number of devices on your account.', {
      accountDeviceDetails: deviceList(account),
      cpCustomerID: account.id,
      token: services.state.onceTokens.issue(account.id, ONCE_SECONDS),
    });
  }
  const device: Device = {
    ...about,
    serialNo,
    deviceName: text(about.deviceName) || 'Device',
    deviceType: text(about.deviceType),
    status: 'Active',
  };
  account.devices = [...account.devices.filter((entry) => entry !== held), device];
  return device;
}

export const endSession = ({ state }: Services, accountId: string, serialNo?: string) => {
  for (const tokens of [state.accessTokens, state.refreshTokens]) {
    tokens.revoke((holder) => holder.accountId === accountId && (!serialNo || holder.serialNo === serialNo));
  }
};

const issueTokens = ({ state, settings }: Services, session: Session) => ({
  accessToken: state.accessTokens.issue(session, settings.accessTokenSeconds),
  refreshToken: state.refreshTokens.issue(session, Number.POSITIVE_INFINITY),
  expiresIn: settings.accessTokenSeconds,
});

/** Signs a device in; its former session ends. */
export function startSession(services: Services, account: Account, serialNo: string) {
  endSession(services, account.id, serialNo);
  return issueTokens(services, { accountId: account.id, serialNo });
}

/** New tokens for a refresh token, which serves once. */
export function renewSession(services: Services, refreshToken: string) {
  const { settings, state } = services;
  const { refreshTokens, accounts } = state;
  const session = refreshTokens.holder(refreshToken);
  if (!session || !accounts.byId(session.accountId)) throw sessionExpired('eV2139');
  refreshTokens.retire(refreshToken, settings.refreshTokenReuseSeconds);
  return issueTokens(services, session);
}

export const issueOnceToken = ({ state }: Services, account: Account) =>
  state.onceTokens.issue(account.id, ONCE_SECONDS);
