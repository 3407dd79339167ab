import type { ResourceClass } from '../model/resource-class';
import type { DataStoreApi } from './data-store-endpoints';

type Dispatch = (action: unknown) => unknown;

/** The content records of a list of identifiers, in the order of the service's answer; nothing when that fails. */
export async function lookUpResources(
  dataStoreApi: DataStoreApi,
  dispatch: Dispatch,
  assetIds: string[],
): Promise<ResourceClass[] | undefined> {
  const lookup = dataStoreApi.endpoints.getContentIdsLookup.initiate({ assetIds });
  const { data } = (await dispatch(lookup)) as { data?: { data: ResourceClass[] } };
  return data?.data;
}
