import { APISDKInstance, type ResourceRecord } from '../../api';
import { segmentUserAnalyticsHelper } from '../../overrides';
import { ProfileSDKInstance } from '../../profile';
import { followSession, setProfiles, store } from '../../store';
import type { ProfileAttribute, ProfileRecord } from '../../types';
import { prepareUpdateCohortRequest } from '../../utils';

const getOwner = () => store.getState().user.profiles.find(({ main }) => main);

/** The catalogue reads the first attribute of a name, so a new one takes the place of the old. */
function keepAttributes(owner: ProfileRecord, changed: ProfileAttribute[]) {
  const names = changed.map(({ paramName }) => paramName?.toLowerCase());
  const others = (owner.additionalAttributes ?? []).filter(
    ({ paramName }) => !names.includes(paramName?.toLowerCase()),
  );
  const profiles = store.getState().user.profiles.filter(({ contactID }) => contactID !== owner.contactID);
  store.dispatch(setProfiles([...profiles, { ...owner, additionalAttributes: [...others, ...changed] }]));
}

async function findCohort(resources: readonly ResourceRecord[]): Promise<void> {
  const isSameSession = followSession();
  const { getUserCohort } = APISDKInstance.userCohortApi.endpoints;
  const answer = await store.dispatch(getUserCohort.initiate({ ids: resources.map(({ id }) => id) })).unwrap();
  const update = prepareUpdateCohortRequest(answer);
  if (update) {
    const contactID = getOwner()?.contactID;
    if (!contactID) return;
    // The catalogue follows the viewer's taste on this device, even if the account doesn't learn of it.
    await ProfileSDKInstance.updateAccount({ ...update, contactID }).catch(() => undefined);
    const owner = getOwner();
    if (!owner || !isSameSession()) return;
    keepAttributes(owner, update.additionalData.contactParams);
  }
  segmentUserAnalyticsHelper().successOnboarding();
}

/**
 * Keeps the cohort that a new viewer belongs to by the titles they like, so that the catalogue suits them. Never fails:
 * without a cohort of their own they get the general one's catalogue.
 */
export async function handleCohort(resources: readonly ResourceRecord[]): Promise<void> {
  if (resources.length === 0) segmentUserAnalyticsHelper().declineOnboarding();
  else await findCohort(resources).catch(() => undefined);
}
