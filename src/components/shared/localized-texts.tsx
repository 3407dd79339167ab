import { createContext, type ReactNode, useContext, useMemo } from 'react';
import type { StringTable } from '../../types';

const LocalizedTextsContext = createContext<StringTable>({});

/** Makes the application's texts available to the library's components. */
export function LocalizedTextsProvider({
  localizedTexts,
  children,
}: {
  localizedTexts?: StringTable;
  children?: ReactNode;
}) {
  return <LocalizedTextsContext.Provider value={localizedTexts ?? {}}>{children}</LocalizedTextsContext.Provider>;
}

/** `getString("uiLibrary", key)` is the text, or an empty one when the table lacks it. */
export function useLocalizedTexts() {
  const strings = useContext(LocalizedTextsContext);
  return useMemo(
    () => ({
      strings,
      getString: (table: string, key: string): string => {
        const text = strings[table]?.[key];
        return typeof text === 'string' ? text : '';
      },
    }),
    [strings],
  );
}
