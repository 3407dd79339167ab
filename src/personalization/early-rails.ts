import { APISDKInstance, type PersonalizationMap } from '../api';
import { store } from '../store';
import { usePersonalizationStore } from './personalization-store';

/** A later page wants to know what has been watched meanwhile. */
const VALID_FOR_MS = 10_000;

interface EarlyRails {
  name: string;
  askedAt: number;
  /** What was known of them then. A title that was watched since isn't in the reply. */
  known: unknown;
  reply: Promise<PersonalizationMap | undefined>;
}

let early: EarlyRails | undefined;
const knownOf = (profileId: string) => store.getState().personalization.data[profileId];
const nameOf = (profileId: string, rails: readonly string[]) => [profileId, ...rails].join(' ');

/** Asks for the personal rails of the page that a start leads to, while it's still being drawn. */
export function askEarlyForRails(rails: string[] = []): void {
  const { selectedProfile, userAccount } = store.getState().user;
  const [profileId, userId] = [selectedProfile?.contactID, userAccount?.accountId];
  if (!profileId || !userId || rails.length === 0) return;
  const { becauseYouWatchedLimit, extraParams } = usePersonalizationStore.getState().personalizationApiConfig ?? {};
  const { getPersonalization } = APISDKInstance.personalizationApi.endpoints;
  const request = getPersonalization.initiate({
    tags: rails,
    userId,
    profileId,
    becauseYouWatchedLimit,
    extraParams: { ...extraParams, timestamp: Date.now() }, // no cached answer, which may be older than the last film
  });
  // The page takes it once it stands: in the midst of its first drawing it would begin that anew.
  const reply = store.dispatch(request).then(({ data }) => data);
  early = { name: nameOf(profileId, rails), askedAt: Date.now(), known: knownOf(profileId), reply };
}

/** The viewer changes their list: the reply may be older than that. */
export const forgetEarlyRails = (): void => {
  early = undefined;
};

/** The reply to the same question, for the first who asks it. It brings nothing when the request has failed. */
export async function takeEarlyRails(profileId: string, rails: string[]): Promise<PersonalizationMap | undefined> {
  const asked = early;
  early = undefined;
  if (asked?.name !== nameOf(profileId, rails) || asked.known !== knownOf(profileId)) return undefined;
  return Date.now() - asked.askedAt < VALID_FOR_MS ? asked.reply : undefined;
}
