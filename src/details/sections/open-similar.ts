import type { ContainerRecord, ResourceRecord } from '../../api';
import { PlayerPreviewEvents } from '../../types';
import { DetailsSDKInstance } from '../details-sdk';

/** Another title's page is in front now: the preview behind the pages shows that one. */
export const followTitle = (resource: ResourceRecord): void =>
  void DetailsSDKInstance.getEventEmitter()?.emit(PlayerPreviewEvents.DETAIL_REPLACED, resource);

/** Opens the page of another title over this one. */
export function openSimilar(resource: ResourceRecord, container?: ContainerRecord): void {
  DetailsSDKInstance.getBrowseController()?.onResourcePress({ resource, container });
  followTitle(resource);
}
