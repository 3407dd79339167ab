import type { ResourceRecord } from './resource-record';
import type { ContactType } from './user';

/** The device as the subscriber service wants it described. */
export interface DeviceDetails {
  /** Name of the operating system. */
  os: string;
  deviceName: string;
  deviceType: string;
  /** The device's unique identifier. */
  serialNo: string;
  modelNo: string;
  appType: 'Android' | 'Android TV' | 'iOS' | 'Apple TV' | 'Unknown';
  userAgent?: string;
  /** The API level of the operating system. */
  osVersion: string;
}

export interface TagColor {
  backgroundColor?: string;
  textColor?: string;
}

/** Badge colours by lower-cased tag text; `default` serves every other tag. */
export type TagColorMap = Record<string, TagColor | undefined>;

export interface ProfileAttribute {
  paramName: string;
  paramValue: string;
}

/** A viewer profile, as the subscriber service sends it. */
export interface ProfileRecord {
  contactID: string;
  firstName?: string;
  lastName?: string;
  name?: string;
  nickName?: string;
  gender?: string;
  picUrl?: string;
  contactType?: ContactType | (string & {});
  /** True for the profile of the account's owner. */
  main?: boolean;
  alertNotificationEmail?: string;
  contactCreateDate?: number;
  language?: string;
  contentLanguage?: string;
  parentalControl?: unknown;
  additionalAttributes?: ProfileAttribute[];
  [field: string]: unknown;
}

/** The signed-in account, as the subscriber service sends it. */
export interface UserAccount {
  accountId?: string;
  email?: string;
  /** Present when the account has a subscription. */
  subscriptionStatus?: string;
  /** The first entry is a comma-separated list of catalogue names in upper case. */
  subscribedCatalogue?: string[];
  [field: string]: unknown;
}

/** A package that the viewer holds. */
export interface UserEntitlement {
  ovpSKU?: string;
  status?: string;
  [field: string]: unknown;
}

/** One personal rail of a profile. */
export interface PersonalizationRecord {
  resources: ResourceRecord[];
  getTitle?: (language?: string) => string;
}

export interface SystemMessageAction {
  text: string;
  type: string;
}

export interface ProfileAvatar {
  id: string;
  src: string;
}

export interface ProfileAvatarConfig {
  icons: ProfileAvatar[];
}

/** Encrypted key-value storage. A failure of the storage below rejects. */
export interface SensitiveInfoStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}
