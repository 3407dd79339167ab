import { useCallback, useEffect, useRef, useState } from 'react';
import { APISDKInstance, type ResourceRecord } from '../../api';
import { useResourceEntitled } from '../../application';
import { useIsScreenCurrent } from '../../components';
import { useAppSelector } from '../../store';

const CHECK_INTERVAL_MS = 10_000;
const CHECKING_MS = 120_000;

/** What the last check that the viewer asked for has found. */
export type PassCheckResult = 'not-found' | 'failed';

/** Fails when nobody could tell what the viewer has. */
async function renewEntitlements(): Promise<void> {
  const token = await APISDKInstance.config?.getLoggedInUserOvatToken?.({ forceRefresh: true });
  if (!token?.ovatToken) throw new Error('The entitlements could not be renewed');
}

/**
 * Whether the viewer has what a record costs. While the screen is in front it's looked up again and again for a while,
 * because passes are bought elsewhere.
 */
export function usePassCheck(resource: ResourceRecord) {
  const { isEntitled } = useResourceEntitled(resource);
  const checkingMs = useAppSelector(({ appConfig }) => Number(appConfig.configs?.maxPollingTimeout)) || CHECKING_MS;
  const isCurrent = useIsScreenCurrent();
  const running = useRef<Promise<void>>(undefined);
  const renew = useCallback(() => {
    running.current ??= renewEntitlements().finally(() => {
      running.current = undefined;
    });
    return running.current;
  }, []);

  const isAwaited = isCurrent && !isEntitled;
  useEffect(() => {
    if (!isAwaited) return;
    const checks = setInterval(() => renew().catch(() => undefined), CHECK_INTERVAL_MS);
    const end = setTimeout(() => clearInterval(checks), checkingMs);
    return () => {
      clearInterval(checks);
      clearTimeout(end);
    };
  }, [isAwaited, checkingMs, renew]);

  const [isChecking, setIsChecking] = useState(false);
  const [result, setResult] = useState<PassCheckResult>();
  const check = useCallback(async () => {
    setIsChecking(true);
    setResult(undefined); // the same answer again shows as a new one
    setResult(
      await renew().then(
        () => 'not-found' as const,
        () => 'failed' as const,
      ),
    );
    setIsChecking(false);
  }, [renew]);
  return { isEntitled, check, isChecking, result, forgetResult: useCallback(() => setResult(undefined), []) };
}
