import { useAppSelector } from '../store';
import { type EditionKey, FIRST_EDITION, getEditionKey, getOwnEdition } from '../utils';

/** The edition that is shown, or will be as soon as a first start has chosen it. */
export function useEdition(): EditionKey {
  const chosen = useAppSelector(({ environment }) => environment.customerKey);
  return getOwnEdition() ?? (chosen ? getEditionKey(chosen) : FIRST_EDITION);
}
