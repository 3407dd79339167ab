import { randomInt } from 'node:crypto';
import type { Services } from '../context';
import { type Account, mergeParams } from './accounts';
import { type Message, type OpenOperation, Refused, type SignedInOperation, text } from './operation';
import { paramsOf } from './params';
import { endSession, issueOnceToken, registerDevice, renewSession, startSession } from './sessions';

const unknownAccount = () => new Refused('eV2102', "We couldn't find an account with this email address.");

const accountOf = ({ state }: Services, email: unknown) => state.accounts.byEmail(text(email));

const signIn = (services: Services, account: Account, details: unknown) =>
  startSession(services, account, registerDevice(services, account, details).serialNo);

export const searchAccountV2: OpenOperation = ({ email }, services) => {
  if (!accountOf(services, email)) throw unknownAccount();
  return {};
};

export const getOAuthAccessTokenv2: OpenOperation = ({ email, contactPassword, deviceMessage }, services) => {
  const account = accountOf(services, email);
  if (!account?.password || account.password !== contactPassword) {
    throw new Refused('eV2103', 'The email address or the password is not correct.');
  }
  return signIn(services, account, deviceMessage);
};

export const refreshToken: OpenOperation = (message, services) => renewSession(services, text(message.refreshToken));

export const createUser: OpenOperation = (message, services) => {
  const email = text(message.email);
  if (!email.includes('@')) throw new Refused('eV2104', 'Please enter a valid email address.');
  if (accountOf(services, email)) throw new Refused('eV2105', 'An account with this email address exists already.');
  const { firstName, lastName, gender, country } = message;
  const password = text(message.customerPassword);
  const account = services.state.accounts.create(
    email,
    { firstName, lastName, gender },
    { password, country: text(country) },
  );
  return signIn(services, account, message.deviceMessage ?? { serialNo: `web-${account.id}` });
};

export const logOutUser: SignedInOperation = (_, services, { account, session }) => {
  endSession(services, account.id, session.serialNo);
  account.devices = account.devices.map((device) =>
    device.serialNo === session.serialNo ? { ...device, status: 'Inactive' } : device,
  );
  return { message: 'SUCCESS' };
};

export const createOTP: OpenOperation = (message, services) => {
  const email = text(message.email).toLowerCase();
  if (!email.includes('@')) throw new Refused('eV2104', 'Please enter a valid email address.');
  const sent = services.state.codes.create(email, services.settings);
  if (!sent) throw new Refused('eV2846', 'Too many codes were asked for.');
  services.print(`One-time code for ${email}: ${sent.code}`);
  return {
    currentOTPCount: sent.count,
    maxOTPCount: services.settings.maxOtpCount,
    status: 'SUCCESS',
    isUserExist: accountOf(services, email) !== undefined,
  };
};

/** The account that a new viewer's details make. */
const signUp = (services: Services, email: string, message: Message) => {
  const { firstName, lastName, gender, ageGroup, country, dmaId } = message;
  const { isTAndCAccepted, isPrivacyPoliciesAccepted } = message;
  const terms = { isTAndCAccepted, isPrivacyPoliciesAccepted, dmaId };
  return services.state.accounts.create(
    email,
    { firstName, lastName, gender, ageGroup, paramMsg: paramsOf(message.contactParams) },
    { country: text(country), terms, privacyParams: mergeParams([], paramsOf(message.privacyParams)) },
  );
};

export const confirmOTP: OpenOperation = (message, services) => {
  const email = text(message.email).toLowerCase();
  const { codes } = services.state;
  const answer = codes.check(email, text(message.otp));
  if (answer === 'too many') throw new Refused('eV2847', 'Too many wrong codes were entered.');
  if (answer === 'wrong') throw new Refused('eV2844', 'The code you entered is not correct. Please try again.');

  const held = accountOf(services, email);
  if (!held && message.canCreateAccount !== true) throw unknownAccount();
  const account = held ?? signUp(services, email, message);
  const confirmed = {
    status: 'SUCCESS',
    message: 'Code confirmed',
    contactID: account.contacts[0].contactID,
    cpCustomerID: account.id,
    isProfileComplete: Boolean(account.contacts[0].firstName),
  };
  // Proof of presence, for example before an account is deleted: nobody is signed in.
  if (message.isGenerateJWT === false) {
    codes.spend(email);
    return { ...confirmed, token: issueOnceToken(services, account) };
  }
  // The device limit may refuse; the code stays good until somebody is signed in.
  const tokens = signIn(services, account, message.deviceDetails);
  codes.spend(email);
  return {
    ...confirmed,
    refreshToken: tokens.refreshToken,
    params: Object.entries(tokens).map(([paramName, value]) => ({ paramName, paramValue: String(value) })),
    token: issueOnceToken(services, account),
  };
};

/** A television asks again and again: first for the code to show, then for the tokens once somebody has accepted it. */
export const generateDeviceActivationCode: OpenOperation = ({ deviceDetails }, services) => {
  const { activations, accounts } = services.state;
  const serialNo = text((deviceDetails as Message | undefined)?.serialNo);
  if (!serialNo) throw new Refused('eV2101', 'The device has no serial number');
  const held = activations.get(serialNo);
  const account = accounts.byId(held?.accountId);
  if (account) {
    const tokens = signIn(services, account, deviceDetails);
    activations.delete(serialNo);
    return tokens;
  }
  const code = held?.code ?? String(randomInt(1_000_000)).padStart(6, '0');
  activations.set(serialNo, { code });
  return { activationCode: code };
};
