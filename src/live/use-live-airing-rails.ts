import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { APISDKInstance, type ContainerRecord, type ResourceRecord } from '../api';
import { useFocusEffect } from '../navigation';
import { useAskAgain } from '../store';
import {
  awaitNextEnd,
  getLiveAiringRails,
  hasAnyProgramEnded,
  hasJustEnded,
  mergeLiveAiringResourcesByChannelId,
} from './live-airing';

/**
 * Keeps programmes current, each in the place of its channel. It asks the service when one ends, and on focus when one
 * has ended meanwhile; out of focus it asks nothing.
 */
export function useLiveAirings(data: ResourceRecord[]) {
  const [trigger, { isLoading, isError }] = APISDKInstance.dataStoreApi.useGetLiveAiringMutation();

  // the page gives new but equal lists, which must not bring back programmes that have ended
  const given = data.map(({ id }) => id).join();
  const [shown, setShown] = useState({ given, resources: data, isBehind: false });
  if (shown.given !== given) setShown({ given, resources: data, isBehind: false });
  const { resources } = shown;
  const error = isError || shown.isBehind;

  const refresh = useCallback(async () => {
    const { data: reply } = await trigger();
    if (!reply) return;
    setShown((now) => {
      const merged = mergeLiveAiringResourcesByChannelId(now.resources, reply.data);
      // The service may think that a programme is still on whose end has come here: its clock or ours is a little off.
      return { ...now, resources: merged, isBehind: merged.some((resource) => hasJustEnded(resource)) };
    });
  }, [trigger]);

  const latest = useRef({ resources, error });
  useEffect(() => {
    latest.current = { resources, error };
  }, [resources, error]);

  const [isFocused, setIsFocused] = useState(false);
  useFocusEffect(
    useCallback(() => {
      setIsFocused(true);
      // what has failed is asked for on return in any case
      if (hasAnyProgramEnded(latest.current.resources) && !latest.current.error) refresh();
      return () => setIsFocused(false);
    }, [refresh]),
  );
  useEffect(() => (isFocused ? awaitNextEnd(resources, refresh) : undefined), [isFocused, resources, refresh]);

  useAskAgain({ error, isLoading, askAgain: refresh });

  return { resources, isLoading, isError };
}

interface LiveAiringInput {
  data: ResourceRecord[];
  defaultContainer: ContainerRecord;
}

/** The same as a rail. */
export function useGetLiveAiringRails({ data, defaultContainer }: LiveAiringInput) {
  const { resources, isLoading, isError } = useLiveAirings(data);
  return useMemo(
    () => ({ ...getLiveAiringRails({ data: resources, defaultContainer }), isLoading, isError }),
    [resources, defaultContainer, isLoading, isError],
  );
}
