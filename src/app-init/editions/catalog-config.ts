import type { GetCardStyle } from '../../api';
import { isTabletDevice } from '../../app-theme';
import type { CatalogConfig } from '../../controller';
import { languageMapping } from '../../localization';
import { device } from '../../platform/device';
import { getCatalogPolicies } from '../../store';
import { type EditionKey, getEditionKey } from '../../utils';
import { getBrelCardStyle, getVYCardStyle, getZirvoCardStyle } from './card-styles';
import { catalogScreenProps } from './home-screen-props';
import { getWEXACardStyle } from './wexa-card-style';

const cardStyles: Readonly<Record<EditionKey, GetCardStyle>> = {
  vy: getVYCardStyle,
  zirvo: getZirvoCardStyle,
  brel: getBrelCardStyle,
  wexa: getWEXACardStyle,
};

/** How many rails a storefront request brings: televisions show a page at once, phones load as the viewer scrolls. */
const getPageSize = () => {
  if (device.isTV) return 100;
  return isTabletDevice() ? 8 : 5;
};

export const getHomeConfig = (customerKey?: string, isVariant2 = false): CatalogConfig => {
  const edition = getEditionKey(customerKey);
  return {
    getCardStyle: cardStyles[edition],
    languageMapping,
    paginationParams: { cPageNumber: 1, cPageSize: getPageSize() },
    getCatalogPolicies,
    ...catalogScreenProps[edition](isVariant2),
  };
};
