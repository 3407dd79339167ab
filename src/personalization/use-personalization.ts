import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { APISDKInstance } from '../api';
import { useFocusEffect } from '../navigation';
import { comesFirst } from '../platform/line';
import {
  loadPersonalizationRecord,
  setPersonalizationError,
  setPersonalizationLoading,
  store,
  useAppDispatch,
  useAppSelector,
  useAskAgain,
} from '../store';
import { useSameContents } from '../utils';
import { takeEarlyRails } from './early-rails';
import { usePersonalizationStore } from './personalization-store';
import type { PersonalizationApiConfig } from './types';

const DEFAULT_DELAY_MS = 3000;
const DEFAULT_REFRESH_RATE_MS = 120_000;

export interface PersonalizationOptions {
  /** Laid over the configured request, key by key; `rails` without a value asks for nothing. */
  overridePersonalizationConfigApi?: Partial<PersonalizationApiConfig>;
  /** Asks also for rails that are still fresh. */
  updateOnFocus?: boolean;
  /** How long the screen has to keep the focus before the request, in milliseconds. */
  fetchPersonalizationDelay?: number;
}

const NO_OVERRIDE: Partial<PersonalizationApiConfig> = {};

/** Pages ask one after the other. What was asked for last holds, in whatever order the answers come. */
let latestRequest = 0;
let latestAnswer = 0;

/** Keeps the personal rails of the selected profile current: fetches them shortly after the screen gains focus. */
export function usePersonalization({
  overridePersonalizationConfigApi = NO_OVERRIDE,
  updateOnFocus = false,
  fetchPersonalizationDelay = DEFAULT_DELAY_MS,
}: PersonalizationOptions = {}): { isLoading: boolean } {
  const dispatch = useAppDispatch();
  const profileId = useAppSelector((state) => state.user.selectedProfile?.contactID);
  const userId = useAppSelector((state) => state.user.userAccount?.accountId);
  // Only whether there is a token: the request renews one that's about to expire, which must not start it again.
  const hasToken = useAppSelector((state) => !!state.tokens.ovatToken);

  const configured = usePersonalizationStore((state) => state.personalizationApiConfig);
  const override = useSameContents(overridePersonalizationConfigApi);
  const config = useMemo(() => ({ ...configured, ...override }), [configured, override]);

  const [trigger, { isError }] = APISDKInstance.personalizationApi.useGetPersonalizationMutation();
  const [isLoading, setIsLoading] = useState(false);
  useEffect(() => void dispatch(setPersonalizationLoading(isLoading)), [dispatch, isLoading]);

  /** Counts the requests and the losses of focus, so that only the latest request ends the loading. */
  const run = useRef(0);

  const fetchPersonalization = useCallback(async () => {
    const { rails, becauseYouWatchedLimit, extraParams, personalizationRefreshRateMs } = config;
    const isFresh =
      store.getState().personalization.lastUpdated >
      Date.now() - (personalizationRefreshRateMs || DEFAULT_REFRESH_RATE_MS);
    if (!profileId || !userId || !rails?.length) return;
    if (usePersonalizationStore.getState().mode === 'timer' && !updateOnFocus && isFresh) return;

    const thisRun = ++run.current;
    const request = ++latestRequest;
    setIsLoading(true);
    const ask = async () => {
      const known = await takeEarlyRails(profileId, rails);
      if (known) return known;
      const { data: asked } = await trigger({
        tags: rails,
        userId,
        profileId,
        becauseYouWatchedLimit,
        extraParams: updateOnFocus ? { ...extraParams, timestamp: Date.now() } : extraParams,
      });
      return asked;
    };
    const data = await comesFirst(ask()); // the page keeps a place for them
    if (thisRun === run.current) setIsLoading(false);
    // The viewer may have handed over to another profile meanwhile, whose predecessor's rails are gone for good.
    if (store.getState().user.selectedProfile?.contactID !== profileId) return;
    if (request === latestRequest) dispatch(setPersonalizationError(!data));
    if (!data || request < latestAnswer) return;
    latestAnswer = request;
    // What another page has asked for stays, or its rails would be gone for a moment when the viewer comes back to it.
    const known = store.getState().personalization.data[profileId];
    const asked = Object.fromEntries(rails.map((tag) => [tag, { resources: [] }])); // unless the answer has them
    dispatch(loadPersonalizationRecord({ profileId, resources: { ...known, ...asked, ...data } }));
  }, [config, dispatch, profileId, trigger, updateOnFocus, userId]);

  useFocusEffect(
    useCallback(() => {
      if (!hasToken || !profileId || !userId) return;
      const timer = setTimeout(fetchPersonalization, fetchPersonalizationDelay);
      return () => {
        clearTimeout(timer);
        run.current++;
        setIsLoading(false);
      };
    }, [hasToken, profileId, userId, fetchPersonalization, fetchPersonalizationDelay]),
  );

  useAskAgain({ error: isError, isLoading, askAgain: fetchPersonalization });

  return { isLoading };
}
