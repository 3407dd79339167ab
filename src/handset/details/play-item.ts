import type { ResourceRecord } from '../../api';
import { DetailsSDKInstance } from '../../details';
import { type ContainerIdName, navigationSDK } from '../../navigation';
import { isResourceEntitled } from '../../store';
import { ResourceType } from '../../types';

/** Plays an episode or an extra, or leads to the pass that it needs. */
export function playItem(resource: ResourceRecord, container?: ContainerIdName): void {
  const controller = DetailsSDKInstance.getPlayerController();
  if (resource.contentType === ResourceType.Trailer) controller?.onPlayTrailer(resource);
  else if (!isResourceEntitled(resource).isEntitled) navigationSDK.navigate('EventAccess', { resource });
  else controller?.onPlayResource(resource, 'start-watching', undefined, container, 'details');
}
