import type { ContainerRecord, ResourceRecord } from '../../api';
import { PlayerPreviewEvents } from '../../types';
import { DetailsSDKInstance } from '../details-sdk';

/** Shows another record in place of the one on the page, and tells the page's preview. */
export function openSimilar(resource: ResourceRecord, container?: ContainerRecord): void {
  const onResourcePress = DetailsSDKInstance.getBrowseController()?.onResourcePress;
  onResourcePress?.({ resource, container, shouldSetFocusedResource: true });
  DetailsSDKInstance.getEventEmitter()?.emit(PlayerPreviewEvents.DETAIL_REPLACED, resource);
}
