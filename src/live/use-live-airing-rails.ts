import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { APISDKInstance, type ContainerRecord, type ResourceRecord } from '../api';
import { useFocusEffect } from '../navigation';
import { useAskAgain } from '../store';
import {
  awaitNextEnd,
  getLiveAiringRails,
  hasAnyProgramEnded,
  mergeLiveAiringResourcesByChannelId,
} from './live-airing';

interface LiveAiringInput {
  data: ResourceRecord[];
  defaultContainer: ContainerRecord;
}

/**
 * Keeps a rail of current programmes current. It asks the service when a programme ends, and on focus when one has
 * ended meanwhile; out of focus it asks nothing.
 */
export function useGetLiveAiringRails({ data, defaultContainer }: LiveAiringInput) {
  const [trigger, { isLoading, isError }] = APISDKInstance.dataStoreApi.useGetLiveAiringMutation();

  // the page gives new but equal lists, which must not bring back programmes that have ended
  const given = data.map(({ id }) => id).join();
  const [shown, setShown] = useState({ given, resources: data });
  if (shown.given !== given) setShown({ given, resources: data });
  const { resources } = shown;

  const refresh = useCallback(async () => {
    const { data: reply } = await trigger();
    if (!reply) return;
    setShown((now) => ({ ...now, resources: mergeLiveAiringResourcesByChannelId(now.resources, reply.data) }));
  }, [trigger]);

  const latest = useRef({ resources, isError });
  useEffect(() => {
    latest.current = { resources, isError };
  }, [resources, isError]);

  const [isFocused, setIsFocused] = useState(false);
  useFocusEffect(
    useCallback(() => {
      setIsFocused(true);
      // what has failed is asked for on return in any case
      if (hasAnyProgramEnded(latest.current.resources) && !latest.current.isError) refresh();
      return () => setIsFocused(false);
    }, [refresh]),
  );
  useEffect(() => (isFocused ? awaitNextEnd(resources, refresh) : undefined), [isFocused, resources, refresh]);

  useAskAgain({ error: isError, isLoading, askAgain: refresh });

  return useMemo(
    () => ({ ...getLiveAiringRails({ data: resources, defaultContainer }), isLoading, isError }),
    [resources, defaultContainer, isLoading, isError],
  );
}
