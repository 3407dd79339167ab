import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '../store';
import type { LaunchConfig } from '../types';
import { getApiDeviceType, getAppStoreType } from '../utils';
import { updateAppStringsFromSever } from './slice';

/** The language's own address: its code stands in for the first "%". */
export const getLocalizationUrl = (url: string, language: string) => url.replace('%', () => language);

/** The language's texts, or nothing when the service doesn't deliver them. The built-in texts do then. */
const fetchTable = async (url: string, language: string): Promise<[language: string, table: unknown] | undefined> => {
  try {
    const headers = {
      Accept: 'application/json',
      'X-Device-Type': getApiDeviceType(),
      'X-App-Store-Type': getAppStoreType(),
    };
    const response = await fetch(new Request(getLocalizationUrl(url, language), { headers }));
    const table: unknown = response.ok && (await response.json());
    return table ? [language, table] : undefined;
  } catch {
    return undefined;
  }
};

/** Lays the texts that the service delivers over the built-in ones, in every language that the deployment supports. */
export const useFetchLocalization = (config: LaunchConfig | undefined): void => {
  const dispatch = useAppDispatch();
  const url = config?.localizationURL;
  // compared by contents: another list of the same languages is no reason to ask again
  const languages = useAppSelector(({ environment }) => environment.supportedLanguages?.join()) || 'en';

  useEffect(() => {
    if (typeof url !== 'string' || !url) return;
    let isWanted = true;
    const update = async () => {
      const answers = await Promise.all(languages.split(',').map((language) => fetchTable(url, language)));
      const tables = answers.filter((answer) => answer !== undefined);
      if (isWanted && tables.length > 0) dispatch(updateAppStringsFromSever(Object.fromEntries(tables)));
    };
    void update();
    return () => {
      isWanted = false;
    };
  }, [dispatch, languages, url]);
};
