import { useCallback, useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react';
import { useSameContents } from '../../utils';
import { type LoadFunction, SingleLoad } from './single-load';
import { useAskAgain } from './use-ask-again';

export interface Load<Data, Args> {
  /** The newest reply. It stays while other arguments are loading, and `args` tells whose it is. */
  data?: Data;
  /** The arguments that `data` answers. */
  args?: Args;
  /** The present arguments have no answer yet, be it that they are asked for or will be asked for again. */
  isLoading: boolean;
  /** There's no such thing: a reply without anything in it, or the service's word for it. */
  isMissing: boolean;
  /** Why the last request failed. */
  error?: unknown;
  /** Asks once more, for something newer than what is held. */
  reload: () => void;
}

/**
 * Loads one thing, and again when the arguments have other contents; a failed load heals by itself. `load` has to fail
 * when its request does (`unwrap()`), and brings nothing when there's no such thing. Without arguments nothing is loaded.
 *
 *     const film = useLoad(fetchFilm, id);
 *     if (film.isLoading) return <Placeholder />;
 *     if (film.isMissing) return <NoContentFound />;
 */
export function useLoad<Data, Args>(load: LoadFunction<Data, Args>, args: Args | undefined): Load<Data, Args> {
  const { wanted } = useSameContents({ wanted: args });
  const [single] = useState(() => new SingleLoad<Data, Args>());
  const state = useSyncExternalStore(single.subscribe, single.getState, single.getState);
  const latestLoad = useRef(load);
  useLayoutEffect(() => {
    latestLoad.current = load;
  });

  const reload = useCallback(() => {
    if (wanted !== undefined) single.ask(latestLoad.current, wanted);
  }, [single, wanted]);
  useLayoutEffect(() => {
    reload();
    return single.drop;
  }, [single, reload]);

  const error = state.asked === wanted ? state.error : undefined;
  useAskAgain({ error, isLoading: state.isAsking, askAgain: reload });
  const isAnswered = wanted !== undefined && state.args === wanted;
  return {
    data: state.data,
    args: state.args,
    isLoading: wanted !== undefined && !isAnswered,
    isMissing: isAnswered && state.data === undefined,
    error,
    reload,
  };
}
