import { type ComponentType, useEffect, useState } from 'react';

type LaterComponent<Props> = ComponentType<Props> & {
  /** Fetches the code ahead of the first drawing. */
  prepare: () => void;
};

/**
 * A component whose code is fetched when it's first drawn. Its place is empty until then, and if the code can't be had;
 * the next one drawn tries again. It doesn't suspend: React would hold it back for a moment after the code has come.
 */
export function later<Props extends object>(load: () => Promise<ComponentType<Props>>): LaterComponent<Props> {
  let loaded: ComponentType<Props> | undefined;
  const fetchCode = async () => {
    try {
      loaded ??= await load();
    } catch {
      // its place stays empty
    }
    return loaded;
  };

  function Later(props: Props) {
    const [Component, setComponent] = useState(() => loaded);
    useEffect(() => {
      if (Component) return;
      let isWanted = true;
      void fetchCode().then((component) => {
        if (isWanted) setComponent(() => component);
      });
      return () => {
        isWanted = false;
      };
    }, [Component]);
    return Component ? <Component {...props} /> : null;
  }
  return Object.assign(Later, { prepare: () => void fetchCode() });
}
