/*
 * Picks the one system message that a start should show, and records in the store that it was
 * shown. A fetch clears the show flag, asks for the messages of this region, client and stage, and
 * takes the first whose dates and version conditions fit the device. The stored id and view count
 * then decide whether a dismissible message is still due.
 */
import { useMemo } from 'react';
import { APISDKInstance, type SystemMessageRecord, type VersionCondition } from '../../api';
import { device } from '../../platform/device';
import { incrementViewedTimes, resetSystemMessagesState, setShowSystemMessage, store } from '../../store';
import type { SystemMessageStage } from '../../types';
import { getApiDeviceType, withinTimeLimit } from '../../utils';
import { NEWS_TIME_LIMIT_MS } from './app-update';

export const SystemMessageFailureType = Object.freeze({
  PolicyError: 'POLICY_ERROR',
  NotificationFetchFailed: 'NOTIFICATION_FETCH_FAILED',
} as const);
export type SystemMessageFailureType = (typeof SystemMessageFailureType)[keyof typeof SystemMessageFailureType];

type Version = Required<VersionCondition['version']>;

const parseVersion = (text: string): Version => {
  // Missing or non-numeric parts become 0 and a fifth part is dropped: `17.4` gives 17, 4, 0, 0.
  const [majorVersion = 0, minorVersion = 0, revisionVersion = 0, buildNumber = 0] = text
    .split('.')
    .map((part) => Number(part) || 0);
  return { majorVersion, minorVersion, revisionVersion, buildNumber };
};

const PARTS = ['majorVersion', 'minorVersion', 'revisionVersion', 'buildNumber'] as const;

/** Positive when the device is ahead of the rule. The same build is the same version, whatever else is written. */
const getDifference = (current: Version, rule: VersionCondition['version']): number => {
  if (current.buildNumber === rule.buildNumber) return 0;
  // A part that the rule leaves out counts as different and is taken as 0. For 14.0.2 against a
  // rule of just 14.0 the revision decides, and 2 - 0 puts the device ahead.
  const part = PARTS.find((name) => current[name] !== rule[name]);
  return part ? current[part] - (rule[part] ?? 0) : 0;
};

const OPERATORS: Record<string, (difference: number) => boolean> = {
  '=': (difference) => difference === 0,
  '<': (difference) => difference < 0,
  '<=': (difference) => difference <= 0,
  '>': (difference) => difference > 0,
  '>=': (difference) => difference >= 0,
};

/**
 * An unknown operator must fail the condition; the own-property check also keeps names like
 * `toString` from finding an inherited function.
 */
export const compareVersions = (current: Version, rule: VersionCondition['version'], operator: string): boolean =>
  Object.hasOwn(OPERATORS, operator) && OPERATORS[operator](getDifference(current, rule));

/**
 * The conditions are alternatives, and an empty list admits every version. With `<` 3 and `>=` 5,
 * versions 2 and 6 pass and 4 does not.
 */
const isForVersion = (conditions: readonly VersionCondition[], versionText: string) => {
  const current = parseVersion(versionText);
  return (
    conditions.length === 0 || conditions.some(({ operator, version }) => compareVersions(current, version, operator))
  );
};

/**
 * Both dates are inclusive, and a missing one leaves its side open. The app's build is appended to
 * its version, so `5.1.0` with build 12 is read as 5, 1, 0, 12.
 */
const isValid = ({ startDate, endDate, applicableAppVersion, applicableOsVersions }: SystemMessageRecord) => {
  const now = Date.now();
  return (
    (!startDate || startDate.getTime() <= now) &&
    (!endDate || endDate.getTime() >= now) &&
    isForVersion(applicableAppVersion, `${device.appVersion}.${device.buildNumber}`) &&
    isForVersion(applicableOsVersions, device.systemVersion)
  );
};

export interface SystemMessageResult {
  /** To be shown now. */
  systemMessage?: SystemMessageRecord;
  failureReason?: SystemMessageFailureType;
}

/** Finds the message for this device. One that can be dismissed is shown once, any other at every start. */
const fetchSystemMessages = async (stage: SystemMessageStage): Promise<SystemMessageResult> => {
  const { dispatch, getState } = store;
  // Were the request to fail, the message of an earlier start would come back.
  dispatch(setShowSystemMessage(false));
  const { appConfig, geoLocation } = getState();
  const client = appConfig.configs?.xClientId as string | undefined;
  const region = geoLocation.group;
  if (!client || !region || !stage) return { failureReason: SystemMessageFailureType.PolicyError };

  const { getSystemMessages } = APISDKInstance.dataStoreApi.endpoints;
  const request = getSystemMessages.initiate({
    reg: region,
    deviceType: getApiDeviceType(),
    client,
    stage,
    deviceModel: device.model,
  });
  // Running out of time and a failed request both end without data, whereas an empty list is data
  // and goes on to the reset below.
  const data = (await withinTimeLimit(dispatch(request), NEWS_TIME_LIMIT_MS))?.data;
  if (!data) return { failureReason: SystemMessageFailureType.NotificationFetchFailed };

  const systemMessage = data.find(isValid);
  if (!systemMessage) {
    dispatch(resetSystemMessagesState());
    return {};
  }
  // Another id starts a new count. The state is read afresh on the next line, because this reset
  // may just have changed it.
  if (systemMessage.id !== getState().systemMessages.lastDisplayedMessageId) dispatch(resetSystemMessagesState());
  if (getState().systemMessages.viewedTimes > 0 && systemMessage.isDismissible) return {};
  dispatch(setShowSystemMessage(true));
  dispatch(incrementViewedTimes({ messageId: systemMessage.id, date: new Date().toISOString() }));
  return { systemMessage };
};

/**
 * The object stays the same while the stage does, so it can stand in an effect's dependencies.
 */
export const useSystemMessages = (stage: SystemMessageStage) =>
  useMemo(() => ({ fetchSystemMessages: () => fetchSystemMessages(stage) }), [stage]);
