import { messagingClient } from '../../platform/messaging';

const setUser = (id: string | null) => {
  try {
    messagingClient.setUserId(id);
  } catch {
    // Messages may then come late or to nobody; the application goes on.
  }
};

let rememberedUser: string | undefined;

/** Tells the messaging service who watches. Nothing happens while it's the same account. */
export const setIterableUserId = (id: string): void => {
  if (id === rememberedUser) return;
  rememberedUser = id;
  setUser(id);
};

/** Also forgets the account, so that the same one is told again when it signs in the next time. */
export const logoutIterableUser = (): void => {
  rememberedUser = undefined;
  setUser(null);
};
