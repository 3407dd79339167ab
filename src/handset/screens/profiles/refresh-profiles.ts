import { ProfileSDKInstance } from '../../../profile';

/** Loads the account's profiles anew. Those already shown stay when the service can't be reached. */
export const refreshProfiles = (): Promise<unknown> => ProfileSDKInstance.getProfiles().catch(() => undefined);
