import type { ClientApiParamsConfigState } from '../../types';

/** The flags that an edition adds to the queries of its catalog calls. */
export const clientApiParamConfig: Readonly<Record<string, ClientApiParamsConfigState>> = {
  zirvo: {
    getCatalogFacade: { ipr: true, ivg: false, itvod: true },
    getCollections: { ipr: true, itvod: true },
  },
  vy: { getCatalogFacade: { policy_evaluate: false } },
};
