import type { DeviceDetails, SetAuthenticatedSessionReturnFailures } from '../../types';

/** Why the subscriber-management service refused an operation. */
export interface UmsFailure {
  errorCode?: string;
  errorMessage?: string;
}

/** What every reply message may hold. `responseCode` is "1" for success and "0" for a refusal. */
export interface UmsReply {
  responseCode?: string;
  failureMessage?: UmsFailure[];
  message?: string;
  status?: string;
}

/** What an operation of subscriber management has led to. Refusals are results too, never exceptions. */
export interface UmsResult<Data = unknown> {
  success?: boolean;
  data?: Data;
  error?: unknown;
  errorCode?: string;
  errorMessage?: string;
  failureReason?: SetAuthenticatedSessionReturnFailures;
  responseMessage?: unknown;
}

export interface UmsParam {
  paramName: string;
  paramValue: string;
}

export interface SessionTokens {
  accessToken?: string;
  refreshToken?: string;
  /** Seconds. */
  expiresIn?: number | string;
}

export type SessionReply = UmsReply & SessionTokens;

export interface CreateOtpReply extends UmsReply {
  currentOTPCount?: number | string;
  maxOTPCount?: number | string;
  isUserExist?: boolean | string;
  errorMessage?: string;
}

export interface AccountDevice {
  serialNo?: string;
  deviceName?: string;
  [field: string]: unknown;
}

export interface ConfirmOtpReply extends UmsReply {
  /** Carries the three session tokens by name. */
  params?: UmsParam[];
  refreshToken?: string;
  contactID?: string;
  cpCustomerID?: string;
  isProfileComplete?: boolean | string;
  token?: string;
  accountDeviceDetails?: AccountDevice[];
  errorMessage?: string;
}

export interface ConfirmOtpRequest {
  otp: string;
  email: string;
  deviceDetails: DeviceDetails;
  extraParams?: Record<string, unknown>;
}

export interface ActivationCodeReply extends SessionReply {
  activationCode?: string;
}

export interface AccountDevicesReply extends UmsReply {
  AccountDeviceDetails?: AccountDevice[];
}

export interface ServiceEntitlement {
  validityEndDate?: string;
  productAttributes?: { attributeName: string; attributeValue: string }[];
  [field: string]: unknown;
}

export interface EntitlementsReply extends UmsReply {
  ovatToken?: string;
  /** Whole seconds, sometimes as text. */
  ovatTokenExpiry?: number | string;
  AccountServiceMessage?: ServiceEntitlement[];
}

export interface ProductsReply extends UmsReply {
  productsResponseMessage?: Record<string, unknown>[];
}

/** A profile as the service sends it. */
export interface ServiceContact {
  contactID: string;
  paramMsg?: UmsParam[];
  [field: string]: unknown;
}

export interface ContactsReply extends UmsReply {
  contactMessage?: ServiceContact[];
}
