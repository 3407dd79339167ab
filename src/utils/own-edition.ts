import { buildValues, ConfigKeys } from '../platform/build-values';
import { type EditionKey, getEditionKey } from './edition-key';

/** The only edition of a build that was made for one. */
export const getOwnEdition = (): EditionKey | undefined => {
  const key = buildValues.get(ConfigKeys.CUSTOMER_KEY);
  return key ? getEditionKey(key) : undefined;
};
