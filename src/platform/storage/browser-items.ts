const substitutes = { localStorage: new Map<string, string>(), sessionStorage: new Map<string, string>() };

/** Who blocks cookies blocks the storages too, and even to name one fails then; in some web views there's none. */
const findStorage = (kind: keyof typeof substitutes) => {
  try {
    return globalThis[kind] as Storage | null;
  } catch {
    return null;
  }
};

/** Texts by name. What the browser can't keep lasts as long as the page. */
const itemsOf = (kind: keyof typeof substitutes) => {
  const storage = findStorage(kind);
  const fleeting = substitutes[kind];
  return {
    /** Some of them are gone with the next load. */
    get isFleeting() {
      return fleeting.size > 0;
    },
    getItem: (name: string) => fleeting.get(name) ?? storage?.getItem(name) ?? null,
    setItem: (name: string, text: string) => {
      fleeting.set(name, text);
      try {
        storage?.setItem(name, text);
        if (storage) fleeting.delete(name);
      } catch {
        storage?.removeItem(name); // it's full, and would bring back the former text
      }
    },
    removeItem: (name: string) => {
      fleeting.delete(name);
      storage?.removeItem(name);
    },
  };
};

/** What the browser keeps for the application. */
export const browserItems = () => itemsOf('localStorage');
/** What it keeps for this page alone, as long as its tab is open. */
export const pageItems = () => itemsOf('sessionStorage');
