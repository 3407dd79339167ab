/*
 * Tests the services that stand between the application and its native modules. Fake modules are
 * offered under the native names, events are emitted as the native side would send them, and the
 * tests check which arguments come back. Between them they cover answering token requests, the
 * differing calls on Android and iOS, the translation of errors, and the replies owed to a player
 * that waits in its queue.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { offerModule } from '../../../test/native';
import { moduleEvents, type NativeModules } from '../../platform/native';
import { contentAuthorizer, PlatformError, platformAuthorizer, queueBookmarkManager, ShortsPlayer } from './index';

/** A native module whose operations answer nothing until a test says more. */
const offer = <Name extends string>(name: keyof NativeModules, ...operations: Name[]) => {
  // Operations left out of the list don't exist on the module, which lets a test show what happens
  // when one is missing.
  const module = Object.fromEntries(
    operations.map((operation) => [operation, vi.fn(async (): Promise<unknown> => null)]),
  );
  offerModule(name, module);
  return module as Record<Name, ReturnType<typeof vi.fn>>;
};

let platform: ReturnType<typeof offer<'initWithConfig' | 'ensureAuthorization' | 'completeUserAuthTokenFetch'>>;
beforeEach(() => {
  // Offered anew for each test, so call counts start at zero.
  platform = offer('KsZorPlatformAuthorizer', 'initWithConfig', 'ensureAuthorization', 'completeUserAuthTokenFetch');
});
afterEach(() => {
  // The authorizer is shared by the tests, so a delegate left behind would answer requests of the
  // next one.
  platformAuthorizer.setUserAuthDelegate();
  // The system is read from the address, and the iOS test changes it.
  history.replaceState(null, '', '/?system=android');
});

/**
 * One turn of the queue is not enough for a delegate's answer, so callers that expect one go on to
 * wait for it.
 */
const askForToken = async (userAuthCallbackID: string) => {
  moduleEvents('KsZorPlatformAuthorizer').emit('fetchUserAuthorizationToken', { userAuthCallbackID });
  await Promise.resolve();
};
/**
 * Each entry holds the callback ID, the token and the error, with null for whichever of the last
 * two is absent.
 */
const answers = () => platform.completeUserAuthTokenFetch.mock.calls;

it('answers for the viewer with the latest delegate, once for each request', async () => {
  await askForToken('before anybody');
  platformAuthorizer.setUserAuthDelegate({ fetchUserAuthorizationToken: async () => 'first' });
  platformAuthorizer.setUserAuthDelegate({ fetchUserAuthorizationToken: async () => 'second' });
  await askForToken('1');
  // A single entry shows two things: the request made before there was a delegate got no answer,
  // and the second delegate took the place of the first.
  await vi.waitFor(() => expect(answers()).toEqual([['1', 'second', null]]));

  platformAuthorizer.setUserAuthDelegate({
    fetchUserAuthorizationToken: () => Promise.reject(new Error('signed out')),
  });
  await askForToken('2');
  await vi.waitFor(() => expect(answers()).toHaveLength(2));
  expect(answers()[1]).toEqual([
    '2',
    null,
    expect.objectContaining({ errorCode: 259, errorDescription: 'Unknown Error' }),
  ]);
  expect(answers()[1][2].contextDescription).toContain('signed out');

  platformAuthorizer.setUserAuthDelegate(null);
  await askForToken('after everybody');
  // Still two, as a request without a delegate is left unanswered.
  expect(answers()).toHaveLength(2);
});

it('passes the settings alone on iOS', async () => {
  const settings = { clientID: 'one' };
  await platformAuthorizer.initWithConfig(settings);
  history.replaceState(null, '', '/?system=ios');
  await platformAuthorizer.initWithConfig(settings);
  // The comparison includes the length of the argument lists, so trailing undefined values on iOS
  // would fail it.
  expect(platform.initWithConfig.mock.calls).toEqual([[settings, false, undefined], [settings]]);
});

it('turns refusals of the content platform into platform errors, and leaves others as they came', async () => {
  const { authorizePlayback } = offer('KsZorContentAuthorizer', 'authorizePlayback');
  // The code is written in hex because the error shows it that way, as '20106'.
  const refusal = { userInfo: { errorCode: 0x20106, errorDescription: 'Refused' } };
  authorizePlayback.mockRejectedValue(refusal);
  platform.ensureAuthorization.mockRejectedValue(refusal);

  const asked = contentAuthorizer.authorizePlayback({} as never, { one: '1' });
  await expect(asked).rejects.toBeInstanceOf(PlatformError);
  await expect(asked).rejects.toMatchObject({ hexErrorCode: '20106' });
  expect(authorizePlayback).toHaveBeenCalledWith({}, { one: '1' });
  // The same refusal given to the other authorizer must come through as the very same object.
  await expect(platformAuthorizer.ensureAuthorization()).rejects.toBe(refusal);
  // Whoever asks a module that the host lacks hears of it, except where nobody listens.
  await expect(contentAuthorizer.ensureClientRegistration()).rejects.toMatchObject({ errorCode: 0 });
  await expect(ShortsPlayer.play('film')).resolves.toBeUndefined();
});

it('never leaves a player waiting that moves on in its queue', async () => {
  const { completeTransitionConfiguration } = offer('KsZorBookmarksModule', 'completeTransitionConfiguration');
  // The first transition succeeds without a value and the second fails without a message; both
  // must be completed, the latter with the fallback text.
  const handler = vi.fn().mockResolvedValueOnce(undefined).mockRejectedValueOnce({});
  queueBookmarkManager.onBookmarkConfigRequired(handler);
  for (const callbackID of ['a', 'b'])
    moduleEvents('KsZorBookmarksModule').emit('onMediaItemTransition', { callbackID, item: 1 });
  await vi.waitFor(() => expect(completeTransitionConfiguration).toHaveBeenCalledTimes(2));
  expect(handler).toHaveBeenCalledWith('a', { item: 1 });
  expect(completeTransitionConfiguration.mock.calls).toEqual([
    ['a', null, null],
    ['b', null, { errorCode: -1, message: 'Unknown error from onItemTransition' }],
  ]);
  queueBookmarkManager.dispose();
  moduleEvents('KsZorBookmarksModule').emit('onMediaItemTransition', { callbackID: 'c' });
  // The count stays at two because dispose has ended the listening before 'c' arrives.
  expect(handler).toHaveBeenCalledTimes(2);
});
