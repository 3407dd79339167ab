/*
 * Signs a viewer in against the local service, gives the player, the messaging client and the
 * store something of that viewer, then ends the session by each way in the table. Afterwards one
 * set of expectations holds for all the ways, since each is to leave the same empty state behind.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { startLocalUms } from '../../../test/local-ums';
import { messagingClient } from '../../platform/messaging';
import { PlayerSDKInstance } from '../../player';
import { setAllowedCellularDataUsageForPlayback, store } from '../../store';
import { UserType } from '../../types';
import { appController } from '../app/app-controller';
import { setIterableUserId } from './iterable-user';

let local: Awaited<ReturnType<typeof startLocalUms>>;
beforeEach(async () => {
  local = await startLocalUms();
});
afterEach(() => local.services.close());

it.each([
  ['a sign-out', () => local.ums.logout(false)],
  ["the service's word", () => local.ums.logout(false, false, undefined, false)],
  ['a deleted account, or a start that finds the session ended', () => appController.logout(false)],
])('after %s nothing is left of the viewer', async (_, end) => {
  await local.ums.loginWithEmail('ana@example.com', 'harbour-42');
  // endSession passes over a player that has neither a configuration nor one under way, so without
  // this configurePlayer would not be called.
  PlayerSDKInstance.setPlayerConfiguration({} as never);
  const configure = vi.spyOn(PlayerSDKInstance, 'configurePlayer').mockResolvedValue(undefined);
  setIterableUserId('ana');
  // Set to the opposite of what is expected afterwards, so that the reset shows.
  store.dispatch(setAllowedCellularDataUsageForPlayback(false));
  expect(store.getState().user.selectedProfileId).toBe('ana');

  await end();
  const { persistUtils, refresh, tokens, user } = store.getState();
  expect(user).toEqual({ userType: UserType.NotAuthenticated, profiles: [] });
  expect([refresh.refreshToken, tokens.accessToken, tokens.ovatToken]).toEqual([undefined, undefined, undefined]);
  expect(persistUtils.allowedCellularDataUsageForPlayback).toBe(true);
  expect(await messagingClient.getUserId()).toBeNull();
  // The player is handed a delegate whose token request rejects, so it can't go on with the old
  // viewer's authorization.
  const [[delegate]] = configure.mock.calls;
  await expect(delegate.fetchUserAuthorizationToken()).rejects.toThrow('Nobody');
  configure.mockRestore();
});
