import type { CardStyleParams, GetCardStyle } from '../../api';
import { isTabletDevice } from '../../app-theme';
import type { CardStyle } from '../../components';
import type { CatalogConfig } from '../../controller';
import { languageMapping } from '../../localization';
import { device } from '../../platform/device';
import { getCatalogPolicies } from '../../store';
import { type EditionKey, getEditionKey } from '../../utils';
import { getBrelCardStyle, getVYCardStyle, getZirvoCardStyle } from './card-styles';
import { catalogScreenProps } from './home-screen-props';
import { getWEXACardStyle } from './wexa-card-style';

/** Cards that were counted for televisions: on phones and tablets as many stand side by side as in the build's edition. */
const onEveryScreen =
  (getCardStyle: (params: CardStyleParams) => CardStyle): GetCardStyle =>
  (params) => {
    const style = getCardStyle(params);
    const { Small, Medium } = getWEXACardStyle(params);
    return {
      Small: { ...style, noOfCardsVisible: Small?.noOfCardsVisible },
      Medium: { ...style, noOfCardsVisible: Medium?.noOfCardsVisible },
      Large: style,
      'Extra-Large': style,
    };
  };

const cardStyles: Readonly<Record<EditionKey, GetCardStyle>> = {
  vy: onEveryScreen(getVYCardStyle),
  zirvo: onEveryScreen(getZirvoCardStyle),
  brel: onEveryScreen(getBrelCardStyle),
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
