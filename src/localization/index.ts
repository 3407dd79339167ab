export type { LocalizationState, StringGroup, StringTable } from '../types';
export { languageMapping, languageMappingFromCode, languageNativeMappingFromCode } from './languages';
export {
  changeAppLanguage,
  changeLanguages,
  localizationSlice,
  reloadLocalization,
  updateAppStringsFromSever,
} from './slice';
export { wexaSite } from './tables/sites';
export { getText, type TextPath, type TextValues, useText } from './text';
export { getLocalizationUrl, useFetchLocalization } from './use-fetch-localization';
