import { type ComponentType, useCallback, useEffect, useState } from 'react';
import { useAskAgain } from '../../store';

type LaterComponent<Props> = ComponentType<Props> & {
  /** Fetches the code ahead of the first drawing. Completes in any case. */
  prepare: () => Promise<void>;
};

/**
 * A component whose code is fetched when it's first drawn; code that can't be had is asked for again, as everything that
 * loads is. The placeholder, if any, fills its place until then. It doesn't suspend: React would hold it back for a
 * moment after the code has come.
 */
export function later<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Placeholder?: ComponentType<Props>,
): LaterComponent<Props> {
  let loaded: ComponentType<Props> | undefined;
  const fetchCode = async () => (loaded ??= await load());

  /** Takes the component's place until its code is there. */
  function Awaited({ onLoad, ...props }: { onLoad: () => void; props: Props }) {
    const [error, setError] = useState<unknown>();
    const [isLoading, setIsLoading] = useState(true);
    const ask = useCallback(() => {
      setIsLoading(true);
      fetchCode().then(onLoad, (reason) => {
        setError(reason ?? true);
        setIsLoading(false);
      });
    }, [onLoad]);
    useEffect(ask, [ask]);
    useAskAgain({ error, isLoading, askAgain: ask });
    return Placeholder ? <Placeholder {...props.props} /> : null;
  }

  function Later(props: Props) {
    const [, setIsLoaded] = useState(!!loaded);
    const show = useCallback(() => setIsLoaded(true), []);
    const Component = loaded;
    return Component ? <Component {...props} /> : <Awaited props={props} onLoad={show} />;
  }
  const prepare = async () => {
    await fetchCode().catch(() => undefined);
  };
  return Object.assign(Later, { prepare });
}
