import { APISDKInstance, type EntitlementsReply, type ResourceRecord } from '../api';
import { store, updateMyPasses, useAppSelector } from '../store';

const OTHER_FAILURE = 'Failed to fetch passes';
const IDENTIFIER = 'identifier';

/** What the passes open: each product names one content item. */
const getContentIds = ({ AccountServiceMessage = [] }: EntitlementsReply): string[] => [
  ...new Set(
    AccountServiceMessage.flatMap(({ productAttributes = [] }) =>
      productAttributes.filter(({ attributeName }) => attributeName === IDENTIFIER),
    )
      .map(({ attributeValue }) => attributeValue)
      .filter(Boolean),
  ),
];

async function loadContent(assetIds: string[]): Promise<ResourceRecord[]> {
  if (!assetIds.length) return [];
  const { getContentIdsLookup } = APISDKInstance.dataStoreApi.endpoints;
  const { data } = await store.dispatch(getContentIdsLookup.initiate({ assetIds }));
  if (!data) throw new Error(OTHER_FAILURE);
  return data.data ?? [];
}

async function loadPasses() {
  const { getActiveSubscriptions } = APISDKInstance.ev.products.endpoints;
  const request = { returnProductAttributes: true, returnUpgradableFlag: true };
  const { data } = await store.dispatch(getActiveSubscriptions.initiate(request));
  if (data?.responseCode !== '1') throw new Error(data?.failureMessage?.[0]?.errorMessage || OTHER_FAILURE);
  return { subscriptions: data.AccountServiceMessage ?? [], passesContent: await loadContent(getContentIds(data)) };
}

const getAccountId = () => store.getState().user.userAccount?.accountId;
let loading: { accountId?: string; done: Promise<void> } | undefined;

async function updatePasses(accountId?: string) {
  store.dispatch(updateMyPasses({ isLoading: true, error: undefined }));
  const result = await loadPasses().catch((error: Error) => ({ error: error.message || OTHER_FAILURE }));
  // The viewer who asked may have signed out.
  if (getAccountId() === accountId) store.dispatch(updateMyPasses({ ...result, isLoading: false }));
}

/** All who ask for the same account at the same time share one answer. */
const refetchMyPasses = (): Promise<void> => {
  const accountId = getAccountId();
  if (!loading || loading.accountId !== accountId) {
    const done = updatePasses(accountId).finally(() => {
      if (loading?.done === done) loading = undefined;
    });
    loading = { accountId, done };
  }
  return loading.done;
};

/** The event passes of the account, with the content that they open. */
export const useGetMyPasses = () => ({ ...useAppSelector((state) => state.myPasses), refetchMyPasses });
