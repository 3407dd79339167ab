import { EDITION_KEYS } from '../src/utils/edition-key';
import { localSettings } from './settings.mts';

/** What APP_SETTINGS says lies over the settings of local services, where there are some. */
export function readSettings(services?: string): Record<string, string> {
  const settings: Record<string, string> = services ? localSettings(services) : {};
  try {
    Object.assign(settings, JSON.parse(process.env.APP_SETTINGS || '{}'));
  } catch (error) {
    throw new Error(`APP_SETTINGS is no JSON text: ${(error as Error).message}`);
  }
  if (settings.CUSTOMER_KEY && !EDITION_KEYS.some((key) => key === settings.CUSTOMER_KEY)) {
    throw new Error(`CUSTOMER_KEY is none of ${EDITION_KEYS.join(', ')}.`);
  }
  return settings;
}
