import type { MessagingClient } from './types';

export type * from './types';

let userId: string | null = null;

/** Pages get no messages, so there's only the identity to keep, as long as the page lives. */
export const messagingClient: MessagingClient = {
  initialize: async ({ apiKey }) => apiKey !== '',
  getEmail: async () => null,
  setEmail: () => undefined,
  getUserId: async () => userId,
  setUserId: (id) => {
    userId = id;
  },
  disableDeviceForCurrentUser: () => undefined,
};
