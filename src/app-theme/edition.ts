import { buildValues, ConfigKeys } from '../platform/build-values';
import { useAppSelector } from '../store';
import { type EditionKey, FIRST_EDITION, getEditionKey } from '../utils';

/** The only edition of a build that was made for one. */
export const getOwnEdition = (): EditionKey | undefined => {
  const key = buildValues.get(ConfigKeys.CUSTOMER_KEY);
  return key ? getEditionKey(key) : undefined;
};

/** The edition that is shown, or will be as soon as a first start has chosen it. */
export function useEdition(): EditionKey {
  const chosen = useAppSelector(({ environment }) => environment.customerKey);
  return getOwnEdition() ?? (chosen ? getEditionKey(chosen) : FIRST_EDITION);
}
