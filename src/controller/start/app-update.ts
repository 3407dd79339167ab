import { Alert } from 'react-native';
import { appUpdate } from '../../platform/app-update';
import { buildValues, ConfigKeys } from '../../platform/build-values';
import { device } from '../../platform/device';
import { openLink } from '../../platform/links';
import { withinTimeLimit } from '../../utils';

/** A start doesn't wait longer for what there might be to tell the viewer. */
export const NEWS_TIME_LIMIT_MS = 5000;

const isNewer = (version: string, installed: string): boolean => {
  const [parts, installedParts] = [version, installed].map((text) => text.split('.').map((part) => Number(part) || 0));
  const position = parts.findIndex((part, index) => part !== (installedParts[index] ?? 0));
  return position >= 0 && parts[position] > (installedParts[position] ?? 0);
};

/** Whether the store has a newer version than the installed one. Fails when the store doesn't tell. */
const checkForUpdate = async (): Promise<{ shouldUpdate: boolean }> => {
  const address = buildValues.get(ConfigKeys.STORE_VERSION_URL);
  if (!address || appUpdate.isFutile) return { shouldUpdate: false };
  const answer = fetch(address).then((reply): Promise<{ version?: unknown } | null> => reply.json());
  const known = await withinTimeLimit(answer, NEWS_TIME_LIMIT_MS);
  if (!known) throw new Error('The store has no answer');
  return { shouldUpdate: typeof known.version === 'string' && isNewer(known.version, device.appVersion) };
};

/** iOS updates through the page of its store, after a question; Android by a service of its own. */
export type UpdateRequest =
  | { updateType: 'immediate' | 'flexible' }
  | {
      appStoreUrl: string;
      title: string;
      message: string;
      buttonUpgradeText: string;
      /** Without it there's no way past the question. */
      buttonCancelText?: string;
    };

const startUpdate = async (request: UpdateRequest): Promise<void> => {
  if ('updateType' in request) return appUpdate.start(request.updateType);
  const { appStoreUrl, title, message, buttonUpgradeText, buttonCancelText } = request;
  return new Promise((resolve, reject) => {
    const cancel = buttonCancelText
      ? [{ text: buttonCancelText, style: 'cancel' as const, onPress: () => resolve() }]
      : [];
    const open = () => openLink(appStoreUrl).then(resolve, reject);
    Alert.alert(title, message, [...cancel, { text: buttonUpgradeText, onPress: open }]);
  });
};

const service = {
  checkForUpdate,
  startUpdate,
  /** Whether Android's own service for updates is there. */
  get isAvailable() {
    return appUpdate.isAvailable;
  },
};

/** Finds out whether the application is outdated, and updates it. */
export const useAppUpdate = () => service;
