import type { ClientApiParamsConfigState } from '../../types';
import type { EditionKey } from '../../utils';

/** The flags that an edition adds to the queries of its catalog calls. */
export const clientApiParamConfig: Readonly<Record<EditionKey, ClientApiParamsConfigState>> = {
  zirvo: {
    getCatalogFacade: { ipr: true, ivg: false, itvod: true },
    getCollections: { ipr: true, itvod: true },
  },
  vy: { getCatalogFacade: { policy_evaluate: false } },
  brel: {},
  wexa: {},
};
