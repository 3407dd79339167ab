import { buildValues, ConfigKeys } from '../../platform/build-values';

// Written without a scheme, because viewers type these addresses.
export const wexaSite = buildValues.get(ConfigKeys.WEBSITE_DOMAIN) ?? 'wexaplus.example';
