import { randomUUID } from 'node:crypto';
import type { PassId } from '../catalogue/types';
import { type DemoAccount, type DemoProfile, demoAccounts } from './demoAccounts';

export interface Param {
  paramName: string;
  paramValue?: string;
}

/** A profile of an account, as the service sends it. */
export interface Contact {
  contactID: string;
  main: boolean;
  contactCreateDate: number;
  paramMsg: Param[];
  [field: string]: unknown;
}

export interface Device {
  serialNo: string;
  deviceName: string;
  deviceType: string;
  status: 'Active' | 'Inactive';
  [field: string]: unknown;
}

export interface Account {
  id: string;
  email: string;
  password?: string;
  pin?: string;
  country?: string;
  passes: PassId[];
  /** What the owner agreed to when signing up. */
  terms?: Record<string, unknown>;
  /** Consents, such as "marketingEmails". */
  privacyParams: Param[];
  contacts: Contact[];
  devices: Device[];
}

/** Later parameters replace those of the same name; the others stay. */
export const mergeParams = (held: Param[], added: Param[]): Param[] => [
  ...held.filter(({ paramName }) => !added.some((param) => param.paramName === paramName)),
  ...added,
];

const FIRST_CONTACT_DATE = Date.UTC(2026, 0, 1);

const demoContact = (profile: DemoProfile, position: number): Contact => ({
  contactID: profile.contactID,
  firstName: profile.firstName,
  lastName: profile.lastName,
  contactType: profile.contactType,
  gender: profile.gender,
  main: position === 0,
  contactCreateDate: FIRST_CONTACT_DATE + position * 86_400_000,
  language: 'English',
  contentLanguage: 'English',
  paramMsg: [
    { paramName: 'YOB', paramValue: String(profile.birthYear) },
    { paramName: 'PG', paramValue: 'F' },
    { paramName: 'clusterCohort', paramValue: 'Cluster_1' },
  ],
});

const demoAccount = ({ email, password, pin, passes, parentalControl, devices, profiles }: DemoAccount): Account => ({
  id: `account-${profiles[0].contactID}`,
  email,
  password,
  pin,
  passes: [...passes],
  privacyParams: [{ paramName: 'marketingEmails', paramValue: 'revoked' }],
  contacts: profiles.map((profile, position) => ({
    ...demoContact(profile, position),
    ...(position === 0 && parentalControl && { parentalControl }),
  })),
  devices: devices.map((device) => ({ ...device, status: 'Active' })),
});

export class Accounts {
  private accounts = demoAccounts.map(demoAccount);

  byEmail = (email: string) => this.accounts.find((account) => account.email === email.trim().toLowerCase());

  byId = (id: string | undefined) => this.accounts.find((account) => account.id === id);

  /** A new account with its owner's profile. */
  create(email: string, owner: Record<string, unknown>, about: Partial<Account> = {}): Account {
    const account: Account = {
      id: `account-${randomUUID()}`,
      email: email.trim().toLowerCase(),
      passes: [],
      privacyParams: [],
      contacts: [],
      devices: [],
      ...about,
    };
    this.addContact(account, { contactType: 'Regular', ...owner }, Date.now());
    this.accounts.push(account);
    return account;
  }

  /** The first profile of an account is its owner's. */
  addContact(account: Account, fields: Record<string, unknown>, now: number): Contact {
    const contact: Contact = {
      language: 'English',
      contentLanguage: 'English',
      ...fields,
      contactID: randomUUID(),
      main: account.contacts.length === 0,
      contactCreateDate: now,
      paramMsg: Array.isArray(fields.paramMsg) ? fields.paramMsg : [],
    };
    account.contacts.push(contact);
    return contact;
  }

  remove(account: Account) {
    this.accounts = this.accounts.filter((entry) => entry !== account);
  }
}
