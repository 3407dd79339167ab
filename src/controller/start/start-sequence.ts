import { APISDKInstance, gotNoReply } from '../../api';
import { askEarlyForRails } from '../../personalization';
import { device } from '../../platform/device';
import {
  changeAppState,
  hideSplash,
  isNetworkAvailable,
  resetSystemMessagesState,
  resumeSession,
  setHnAuthToken,
  setNotification,
  setPolicy,
  store,
} from '../../store';
import { AppConfigureFailureReason, AppConfigureState, type PolicyState, UserType } from '../../types';
import { appController } from '../app/app-controller';
import type { UmsResult } from '../ums/types';
import { useAppUpdate } from './app-update';
import type { SystemMessageResult } from './system-messages';
import { getLastAppUpdateAlertShownTime, setLastAppUpdateAlertShownTime } from './update-prompt-time';

const UPDATE_PROMPT_INTERVAL_MS = 24 * 3_600_000;

export interface StartSequenceOptions {
  /** Names the service that the platform token is for. */
  audience: string;
  getPolicy: () => PolicyState;
  enableAnonymousSession?: boolean;
  onAppInitFailure?: (reason: AppConfigureFailureReason, cause?: unknown) => void;
}

interface Sequence extends StartSequenceOptions {
  fetchSystemMessages: () => Promise<SystemMessageResult>;
  setIsLoading: (isLoading: boolean) => void;
  /** False once another start has begun, or nobody shows the application any more. */
  isWanted: () => boolean;
}

/** Ends a sequence that's no longer wanted, wherever it stands. */
class Overtaken extends Error {}

const { dispatch, getState } = store;
const getConfigs = () => getState().appConfig.configs ?? {};
const setConfigureState = (appConfigureState: AppConfigureState) => dispatch(changeAppState({ appConfigureState }));

/** Why there's no platform token, if so. */
const fetchPlatformToken = async (audience: string): Promise<AppConfigureFailureReason | undefined> => {
  const { clientID, clientSecret, oauthGrantType } = getConfigs() as Record<string, string | undefined>;
  if (!clientID) throw new Error('The launch configuration names no client');
  const { data, error } = await dispatch(
    APISDKInstance.commonApi.endpoints.getHnAuthToken.initiate({
      grant_type: oauthGrantType ?? '',
      client_id: clientID,
      client_secret: clientSecret ?? '',
      audience,
    }),
  );
  if (gotNoReply(error)) return AppConfigureFailureReason.NetworkError;
  if (!data?.access_token) return AppConfigureFailureReason.HNAuthTokenFetchFailed;
  dispatch(setHnAuthToken({ hnAuthToken: data.access_token, expiresIn: (data.expires_in ?? 0) * 1000 }));
  return undefined;
};

const keepSystemMessage = ({ systemMessage }: SystemMessageResult) => {
  if (!systemMessage) return;
  dispatch(
    setNotification({
      title: systemMessage.getTitle('en'),
      description: systemMessage.getDescription('en'),
      ctaList: systemMessage.actions.map(({ text, action }) => ({ text, type: action })),
      isDismissible: systemMessage.isDismissible,
    }),
  );
};

const getSessionFailure = (result: UmsResult | undefined): AppConfigureFailureReason => {
  // A viewer whom nothing identifies any more has to sign in again.
  if (!result) return AppConfigureFailureReason.SessionTokenRefreshFailed;
  // Without a connection nobody knows whether the session still holds.
  if (!isNetworkAvailable()) return AppConfigureFailureReason.NetworkError;
  return result.failureReason ?? AppConfigureFailureReason.GetAccountFailed;
};

/** Whether the viewer is to be offered an update now. An optional one is offered once a day. */
const isUpdateDue = async (): Promise<boolean> => {
  const { showUpgrade, forceUpgrade } = getConfigs();
  const { checkForUpdate, isAvailable } = useAppUpdate();
  if (!showUpgrade || (device.system === 'android' && !isAvailable)) return false;
  try {
    const { shouldUpdate } = await checkForUpdate();
    if (!shouldUpdate || forceUpgrade) return shouldUpdate;
    // One text for both ends: it has no milliseconds, and the first offer shows by a distance of exactly 0.
    const now = new Date().toString();
    const lastShown = await getLastAppUpdateAlertShownTime(now);
    const distance = Math.abs(Date.parse(now) - Date.parse(lastShown));
    if (distance > 0 && distance < UPDATE_PROMPT_INTERVAL_MS) return false;
    await setLastAppUpdateAlertShownTime(now);
    return true;
  } catch {
    return false;
  }
};

const runSteps = async ({
  audience,
  getPolicy,
  enableAnonymousSession = true,
  onAppInitFailure,
  fetchSystemMessages,
  setIsLoading,
  isWanted,
}: Sequence) => {
  /** Waits for a step, and stops there when another start has come meanwhile. */
  const step = async <Result>(work: Promise<Result>): Promise<Result> => {
    const result = await work;
    if (!isWanted()) throw new Overtaken();
    return result;
  };

  /** The viewer's session, and with it their storefront. */
  const restoreSession = async (restored: Promise<UmsResult> | undefined) => {
    const session = await restored;
    if (session?.success && !device.isTV) {
      await appController.getCatalogFacade();
      askEarlyForRails(getState().storefrontTabs.tabs?.[0]?.personalizedContainerTypes);
    }
    return session;
  };

  setIsLoading(true);
  dispatch(setPolicy({ reg: getState().geoLocation.group, ...getPolicy() }));
  // The session needs no platform token, so it's taken up meanwhile. What has become of it counts later.
  const asked = fetchPlatformToken(audience);
  const refreshToken = resumeSession();
  const restored = refreshToken ? appController.umsController.setAuthenticatedSession({ refreshToken }) : undefined;
  restored?.catch(() => undefined);
  const tokenFailure = await step(asked);
  if (tokenFailure) {
    onAppInitFailure?.(tokenFailure);
    setConfigureState(AppConfigureState.FAILED);
    setIsLoading(false);
    dispatch(hideSplash());
    return;
  }
  const [message, session] = await step(Promise.all([fetchSystemMessages(), restoreSession(restored)]));
  keepSystemMessage(message);
  /** This start leads elsewhere: a message that counts as seen would be lost. */
  const keepForNextStart = () => void (message.systemMessage && dispatch(resetSystemMessagesState()));
  // A connection that's lost at the very end leaves a viewer with a session, but without a storefront.
  const isComplete = session?.success && (isNetworkAvailable() || Boolean(getState().storefrontTabs.storefrontId));
  if (!isComplete && getState().user.userType === UserType.Authenticated) {
    const reason = getSessionFailure(session);
    const isRefused = session?.failureReason === AppConfigureFailureReason.SessionTokenRefreshFailed;
    setConfigureState(isRefused ? AppConfigureState.CONFIGURED : AppConfigureState.FAILED);
    keepForNextStart();
    onAppInitFailure?.(reason);
    if (reason === AppConfigureFailureReason.NetworkError) return;
    if (enableAnonymousSession) await step(appController.setAnonmyousSession());
  }

  if (await step(isUpdateDue())) {
    dispatch(hideSplash());
    // Whoever declines an update goes on to the message.
    if (getConfigs().forceUpgrade) keepForNextStart();
    onAppInitFailure?.(AppConfigureFailureReason.AppUpdateRequired);
  }
  setConfigureState(AppConfigureState.CONFIGURED);
  setIsLoading(false);
};

/**
 * Takes the configured application to its first screen: platform token, policy, system message, the viewer's session,
 * update. Reads the store as it goes, because the launch configuration has only just arrived there.
 */
export const runStartSequence = async (sequence: Sequence): Promise<void> => {
  try {
    await runSteps(sequence);
  } catch (error) {
    if (error instanceof Overtaken || !sequence.isWanted()) return;
    setConfigureState(AppConfigureState.FAILED);
    sequence.onAppInitFailure?.(AppConfigureFailureReason.AppConfigFetchFailed, error);
    sequence.setIsLoading(false);
    throw error;
  }
};
