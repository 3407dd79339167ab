import type { RawResource } from '../../types';
import type { ContentServiceEnvelope } from '../client/types';
import { adaptResources } from '../model/container';
import type { ResourceClass } from '../model/resource-class';

/** A list reply with its items as content records; everything beside the list stays as the service sent it. */
export type ResourceListReply = ContentServiceEnvelope<ResourceClass[]>;

export const adaptResourceListReply = (reply: ContentServiceEnvelope<RawResource[]>): ResourceListReply => ({
  ...reply,
  data: adaptResources(reply.data),
});

export interface PageArguments {
  pageNumber?: number;
  pageSize?: number;
}

/** Further query parameters; they replace those of the same name. */
export type ExtraParams = Record<string, unknown>;
