import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
import { KsAnalyticsInstance } from '../analytics';
import { type AppDispatch, setEnvironment } from '../store';
import type { LocalizationState, RootState, ServerStrings, StringTable } from '../types';
import { inNameOf } from './in-name-of';
import { languageMappingFromCode } from './languages';
import { isRecord, mergeTexts } from './merge-texts';
import { builtInTables, isTableMissing, loadTable } from './tables/built-in';
import { english } from './tables/english';

type Languages = Pick<LocalizationState, 'appLanguage'> & Partial<Pick<LocalizationState, 'contentLanguage'>>;

/** The texts of a language are shown as they are: what they lack isn't filled in from another language. */
const textsOf = ({ appLanguage, customerKey, serverStrings }: LocalizationState): StringTable => {
  const builtIn = builtInTables()[appLanguage];
  const fromServer = serverStrings?.[appLanguage];
  if (!isRecord(fromServer)) return inNameOf(customerKey, builtIn ?? english);
  return mergeTexts(inNameOf(customerKey, builtIn ?? {}), fromServer);
};

const withTexts = (state: LocalizationState): LocalizationState => ({
  ...state,
  strings: textsOf(state),
});

const initialState: LocalizationState = { appLanguage: 'en', contentLanguage: 'te', strings: english };

export const localizationSlice = createSlice({
  name: 'localization',
  initialState,
  reducers: {
    /** Its texts must have been loaded: see `changeLanguages`. */
    languagesChanged: (state, { payload }: PayloadAction<Languages>) =>
      withTexts({ ...(original(state) as LocalizationState), ...payload }),
    /** A language's new table replaces what the service delivered for it before. */
    updateAppStringsFromSever(state, { payload }: PayloadAction<ServerStrings>) {
      const { serverStrings, ...rest } = original(state) as LocalizationState;
      return withTexts({ ...rest, serverStrings: { ...serverStrings, ...payload } });
    },
  },
  extraReducers: (builder) =>
    builder.addCase(setEnvironment, (state, { payload: { customerKey } }) =>
      customerKey ? withTexts({ ...(original(state) as LocalizationState), customerKey }) : state,
    ),
});

export const { updateAppStringsFromSever } = localizationSlice.actions;
const { languagesChanged } = localizationSlice.actions;

/** Events say which languages the viewer uses. Before analytics have started, nothing is noted. */
const noteLanguages = ({ appLanguage, contentLanguage }: Languages) =>
  KsAnalyticsInstance.updateGroupAttributes('language', {
    displayLanguage: languageMappingFromCode[appLanguage],
    ...(contentLanguage && { contentLanguage: languageMappingFromCode[contentLanguage] }),
  });

let latestChange: Languages | undefined;

/**
 * Language and texts change together, once the texts are there: at once for English, after a download for others.
 * Of several changes under way the last one holds.
 */
export const changeLanguages = (languages: Languages) => async (dispatch: AppDispatch) => {
  latestChange = languages;
  if (isTableMissing(languages.appLanguage)) await loadTable(languages.appLanguage);
  if (latestChange !== languages) return;
  dispatch(languagesChanged(languages));
  void noteLanguages(languages);
};

export const changeAppLanguage = (appLanguage: string) => changeLanguages({ appLanguage });

/** Applies the current language again. */
export const reloadLocalization = () => (dispatch: AppDispatch, getState: () => RootState) =>
  dispatch(changeAppLanguage(getState().localization.appLanguage || 'en'));
