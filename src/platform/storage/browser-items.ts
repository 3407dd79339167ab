/** Texts by name, as a browser's own storages hold them. */
interface Items extends Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> {
  /** They are gone with the next load. */
  isFleeting?: boolean;
}

const fleetingItems = (): Items => {
  const texts = new Map<string, string>();
  return {
    isFleeting: true,
    getItem: (name) => texts.get(name) ?? null,
    setItem: (name, text) => void texts.set(name, text),
    removeItem: (name) => void texts.delete(name),
  };
};
const substitutes = { localStorage: fleetingItems(), sessionStorage: fleetingItems() };

/** Who blocks cookies blocks the storages too, and even to name one fails then; in some web views there's none. */
const itemsOf = (storage: keyof typeof substitutes): Items => {
  try {
    return (globalThis[storage] as Storage | null) ?? substitutes[storage];
  } catch {
    return substitutes[storage];
  }
};

/** What the browser keeps for the application. */
export const browserItems = () => itemsOf('localStorage');
/** What it keeps for this page alone, as long as its tab is open. */
export const pageItems = () => itemsOf('sessionStorage');
