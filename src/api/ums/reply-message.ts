import { isRecord, recordsOf } from '../model/lists';

/** The members that hold records, wherever they stand in a reply. */
const RECORD_LISTS = new Set([
  'AccountDeviceDetails',
  'AccountServiceMessage',
  'accountDeviceDetails',
  'contactMessage',
  'failureMessage',
  'paramMsg',
  'params',
  'privacyParams',
  'productAttributes',
  'productsResponseMessage',
]);

/** The members that are read as texts. */
const TEXTS = new Set([
  'accountId',
  'activationCode',
  'attributeName',
  'attributeValue',
  'contactID',
  'contactType',
  'contentLanguage',
  'cpCustomerID',
  'deviceId',
  'deviceName',
  'deviceType',
  'email',
  'errorCode',
  'errorMessage',
  'firstName',
  'gender',
  'language',
  'lastName',
  'message',
  'name',
  'nickName',
  'ovatToken',
  'ovpSKU',
  'paramName',
  'paramValue',
  'picUrl',
  'responseCode',
  'serialNo',
  'status',
  'token',
  'validityEndDate',
]);

/** The records of a list. The service leaves the list out around a single one. */
export const readRecords = (value: unknown): object[] =>
  recordsOf(isRecord(value) ? [value] : (value as object[] | undefined));

const readText = (value: unknown): string | undefined => {
  if (typeof value === 'number') return String(value);
  return typeof value === 'string' ? value : undefined;
};

const readMember = (name: string, value: unknown): unknown => {
  if (RECORD_LISTS.has(name)) return readRecords(value).map(readMembers);
  if (name === 'subscribedCatalogue') return [value].flat().filter((item) => typeof item === 'string');
  return TEXTS.has(name) ? readText(value) : value;
};

const readMembers = (record: object): object =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, readMember(name, value)]));

/** The message of a reply in the form that its type tells. What is odd in it costs nothing but itself. */
export const readReplyMessage = <Reply>(message: unknown): Reply | undefined =>
  isRecord(message) ? (readMembers(message) as Reply) : undefined;
