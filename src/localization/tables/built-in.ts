import type { StringTable } from '../../types';
import { english } from './english';

const loaders: Record<string, () => Promise<StringTable>> = {
  ta: async () => (await import('./tamil')).tamil,
  te: async () => (await import('./telugu')).telugu,
};

const loaded: Record<string, StringTable> = { en: english };

/** The built-in tables that are at hand, by language code. English always is. */
export const builtInTables = (): Readonly<Record<string, StringTable>> => loaded;

/** Whether the language's own texts still have to be fetched. */
export const isTableMissing = (language: string) => !(language in loaded) && Object.hasOwn(loaders, language);

export const loadTable = async (language: string): Promise<void> => {
  if (isTableMissing(language)) loaded[language] = await loaders[language]();
};
