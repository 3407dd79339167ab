import { type Account, type Contact, mergeParams } from './accounts';
import { type Message, type OpenOperation, Refused, type SignedInOperation, text } from './operation';
import { paramsOf } from './params';
import { endSession } from './sessions';

const EDITABLE = [
  'firstName',
  'lastName',
  'nickName',
  'gender',
  'picUrl',
  'contactType',
  'ageGroup',
  'language',
  'contentLanguage',
  'parentalControl',
];

const editedFields = (message: Message) =>
  Object.fromEntries(EDITABLE.filter((name) => message[name] !== undefined).map((name) => [name, message[name]]));

const contactOf = (account: Account, id: unknown): Contact => {
  const found = account.contacts.find(({ contactID }) => contactID === id);
  if (!found) throw new Refused('eV1357', 'This profile does not exist any more.');
  return found;
};

export const getContact: SignedInOperation = (_message, _services, { account }) => ({
  contactMessage: account.contacts.map((contact) => ({ ...contact, alertNotificationEmail: account.email })),
});

export const getAccountProfile: SignedInOperation = (_message, _services, { account }) => ({
  accountId: account.id,
  email: account.email,
  country: account.country,
  subscribedCatalogue: ['ENGLISH'],
  privacyParams: account.privacyParams,
  ...(account.passes.length > 0 && { subscriptionStatus: 'Active' }),
});

export const addContact: SignedInOperation = (message, services, { account }) => {
  const fields = { ...editedFields(message), paramMsg: paramsOf(message.contactParams) };
  return { contactID: services.state.accounts.addContact(account, fields, services.now()).contactID };
};

export const updateProfile: SignedInOperation = (message, _services, { account }) => {
  const contact = contactOf(account, message.contactID);
  Object.assign(contact, editedFields(message), {
    paramMsg: mergeParams(contact.paramMsg, paramsOf(message.contactParams)),
  });
  return { contactID: contact.contactID };
};

export const deleteContact: SignedInOperation = (message, _services, { account }) => {
  const contact = contactOf(account, message.contactId);
  if (contact.main) throw new Refused('eV1358', "The account owner's profile can't be deleted.");
  account.contacts = account.contacts.filter((entry) => entry !== contact);
  return {};
};

export const setContactTermsConditionsV1: SignedInOperation = (message, _services, { account }) => {
  account.privacyParams = mergeParams(account.privacyParams, paramsOf(message.params));
  return {};
};

/** Allowed by the token of a code that was confirmed for it. */
export const anonymizeAccount: OpenOperation = (message, services) => {
  const { accounts, onceTokens } = services.state;
  const account = accounts.byId(onceTokens.holder(text(message.userToken)));
  if (!account) throw new Refused('eV2106', 'Please confirm with a new code.');
  onceTokens.revoke((id) => id === account.id);
  endSession(services, account.id);
  accounts.remove(account);
  return { message: 'SUCCESS' };
};
