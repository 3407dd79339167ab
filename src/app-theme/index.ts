export { EditionTheme } from './EditionTheme';
export { useEdition } from './edition';
export { getIconMap } from './icons';
export { getCustomerSvgs, svgsMap } from './images';
export { isTabletDevice } from './is-tablet-device';
export { pageLooks } from './page-looks';
export { getCustomerThemes, loadCustomerThemes } from './registry';
