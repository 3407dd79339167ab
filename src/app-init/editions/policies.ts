import { store } from '../../store';
import type { PolicyState } from '../../types';
import { getApiDeviceType } from '../../utils';

/** The query parameters that every catalog request of an edition starts with, under the content platform's names. */
export type GetPolicy = () => PolicyState;

export const getWEXAPolicy: GetPolicy = () => {
  const cohort = store.getState().appConfig.configs?.defaultCohortValue as string | undefined;
  return { dt: getApiDeviceType(), ...(cohort ? { chrt: cohort } : {}) };
};

export const getZirvoPolicy: GetPolicy = () => ({ dt: getApiDeviceType(), acl: 'te' });

export const getVYPolicy: GetPolicy = () => ({ dt: getApiDeviceType(), pf: 'Regular', reg: 'my' });

/** The analytics category of a viewer, by the catalogues that the account subscribes to (a comma-separated list). */
export const getUserCategories = (subscribedCatalogue: string): 'Gold' | 'Telugu' | 'Tamil' | undefined => {
  const hasTamil = subscribedCatalogue.includes('TAMIL');
  if (subscribedCatalogue.includes('TELUGU')) return hasTamil ? 'Gold' : 'Telugu';
  return hasTamil ? 'Tamil' : undefined;
};
