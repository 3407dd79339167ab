import type { ApiRequest, EndpointEntry } from '../client/types';
import { readReplyMessage } from './reply-message';
import { type EvergentAuth, getEvergentRequestPayload } from './request-message';

/** Where the service is and how we identify ourselves to it. */
export interface EvergentService {
  baseUrl: string;
  channelPartnerID: string;
  credentials: EvergentAuth;
}

type MessageBuilder<Fields> = (service: EvergentService, fields: Fields) => object;

const plainMessage: MessageBuilder<object | void> = ({ channelPartnerID, credentials }, fields) =>
  getEvergentRequestPayload(channelPartnerID, credentials, fields ?? {});

/**
 * The form that all operations share: the message goes out under one key and the reply message comes back under
 * another. `buildMessage` is for the operations that arrange their fields in a way of their own.
 */
export function evergentOperation<Reply, Fields extends object | void>(
  service: EvergentService,
  { url, method }: EndpointEntry,
  requestKey: string,
  replyKey: string,
  buildMessage: MessageBuilder<Fields> = plainMessage,
) {
  return {
    query: (fields: Fields): ApiRequest => ({
      url: `${service.baseUrl}${url}`,
      method,
      body: { [requestKey]: buildMessage(service, fields) },
    }),
    transformResponse: (reply: Record<string, unknown> | null): Reply =>
      readReplyMessage<Reply>(reply?.[replyKey]) as Reply,
  };
}
