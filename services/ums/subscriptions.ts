import { FREE_PACKAGE, passes } from '../catalogue/passes';
import type { PassId } from '../catalogue/types';
import { english } from '../content/localized';
import { type OpenOperation, Refused, type SignedInOperation, text } from './operation';
import { deviceList, endSession } from './sessions';

const YEAR_MS = 365 * 86_400_000;

const entitlement = (sku: string, name: string, now: number) => ({
  ovpSKU: sku,
  serviceName: name,
  status: 'Active',
  validityStartDate: new Date(now - YEAR_MS).toISOString(),
  validityEndDate: new Date(now + YEAR_MS).toISOString(),
});

const subscription = (id: PassId, now: number) => ({
  ...entitlement(passes[id].package, english(passes[id].title), now),
  productAttributes: [{ attributeName: 'identifier', attributeValue: passes[id].opens }],
});

/** What a profile may watch, and with it the token that the content platform wants for the profile's own data. */
export const getEntitlements: SignedInOperation = (message, services, { account }) => {
  const contact = account.contacts.find(({ contactID }) => contactID === message.contactID);
  if (!contact) throw new Refused('eV1357', 'This profile does not exist any more.');
  const seconds = services.settings.contentTokenSeconds;
  const holder = { accountId: account.id, contactID: contact.contactID };
  return {
    ovatToken: services.state.contentTokens.issue(holder, seconds),
    ovatTokenExpiry: String(seconds),
    AccountServiceMessage: [
      ...account.passes.map((pass) => subscription(pass, services.now())),
      entitlement(FREE_PACKAGE, 'Free', services.now()),
    ],
  };
};

export const getActiveSubscriptions: SignedInOperation = (_message, services, { account }) => ({
  AccountServiceMessage: account.passes.map((pass) => subscription(pass, services.now())),
});

export const getProducts: SignedInOperation = () => ({
  productsResponseMessage: Object.values(passes).map((pass) => ({
    productCode: pass.package,
    displayName: english(pass.title),
    retailPrice: pass.price,
    currencyCode: 'NZD',
  })),
});

export const validateParentalControlPIN: SignedInOperation = (message, _services, { account }) => {
  if (!account.pin || account.pin !== text(message.parentalControlPin)) {
    throw new Refused('eV2107', 'The PIN you entered is not correct.');
  }
  return { status: 'SUCCESS' };
};

export const getDevices: SignedInOperation = (_message, _services, { account, session }) => ({
  AccountDeviceDetails: deviceList(account, session.serialNo),
});

/** For a signed-in device, and for one that the device limit keeps out: that one was given a token for it. */
export const removeDeviceForAccount: OpenOperation = (message, services, whoAsks) => {
  const { onceTokens, accounts } = services.state;
  const account = accounts.byId(onceTokens.holder(text(message.token))) ?? whoAsks().account;
  const serialNo = text(message.serialNo);
  if (!account.devices.some((device) => device.serialNo === serialNo)) {
    throw new Refused('eV2108', 'This device is not signed in any more.');
  }
  account.devices = account.devices.filter((device) => device.serialNo !== serialNo);
  endSession(services, account.id, serialNo);
  return { message: 'SUCCESS' };
};
