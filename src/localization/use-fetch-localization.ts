import { store, useAppSelector, useLoad } from '../store';
import type { LaunchConfig } from '../types';
import { getApiDeviceType, getAppStoreType } from '../utils';
import { updateAppStringsFromSever } from './slice';

/** The language's own address: its code stands in for the first "%". */
export const getLocalizationUrl = (url: string, language: string) => url.replace('%', () => language);

/** What isn't JSON is a page for people, and would be no other at the next try. */
const parseTable = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};

/** The language's texts, or nothing when the service has none. The built-in texts do then. */
const fetchTable = async (url: string, language: string): Promise<[language: string, table: unknown] | undefined> => {
  const headers = {
    Accept: 'application/json',
    'X-Device-Type': getApiDeviceType(),
    'X-App-Store-Type': getAppStoreType(),
  };
  const response = await fetch(new Request(getLocalizationUrl(url, language), { headers }));
  if (response.status >= 500) throw new Error(`The service for texts answered ${response.status}`);
  const table = response.ok && parseTable(await response.text());
  return table ? [language, table] : undefined;
};

interface Tables {
  url: string;
  languages: string[];
}

/** Takes over what the service delivers, and fails while there's a language that couldn't be asked for. */
async function fetchTables({ url, languages }: Tables, isWanted: () => boolean): Promise<true> {
  const answers = await Promise.allSettled(languages.map((language) => fetchTable(url, language)));
  const tables = answers.flatMap((answer) => (answer.status === 'fulfilled' && answer.value ? [answer.value] : []));
  if (isWanted() && tables.length > 0) store.dispatch(updateAppStringsFromSever(Object.fromEntries(tables)));
  const failure = answers.find((answer) => answer.status === 'rejected');
  if (failure) throw failure.reason;
  return true;
}

/** Lays the texts that the service delivers over the built-in ones, in every language that the deployment supports. */
export const useFetchLocalization = (config: LaunchConfig | undefined): void => {
  const url = config?.localizationURL;
  const languages = useAppSelector(({ environment }) => environment.supportedLanguages);
  const isKnown = typeof url === 'string' && url !== '';
  useLoad(fetchTables, isKnown ? { url, languages: languages?.length ? languages : ['en'] } : undefined);
};
