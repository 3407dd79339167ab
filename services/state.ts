import type { AdReport, AdSession } from './ads/routes';
import { Viewer } from './content/viewers';
import { LicenseTokens } from './player/licenseTokens';
import type { Watching } from './player/live';
import { Streams } from './player/streams';
import { Tokens } from './tokens';
import { Accounts } from './ums/accounts';
import { OneTimeCodes } from './ums/codes';
import { demoAccounts } from './ums/demoAccounts';

export interface Session {
  accountId: string;
  /** Serial number of the signed-in device. */
  serialNo: string;
}

/** Everything that clients change. A reset makes it anew from the start data. */
export function createState(now: () => number) {
  const viewers = new Map<string, Viewer>();
  const viewer = (contactID: string) => {
    const held = viewers.get(contactID) ?? new Viewer();
    viewers.set(contactID, held);
    return held;
  };

  for (const profile of demoAccounts.flatMap(({ profiles }) => profiles)) {
    const { favourites = [], watched = [] } = profile;
    const seeded = viewer(profile.contactID);
    seeded.favourites = [...favourites];
    for (const { id, minutes } of [...watched].reverse()) {
      seeded.watch(id, minutes === undefined ? undefined : minutes * 60_000, now());
    }
  }

  return {
    accounts: new Accounts(),
    codes: new OneTimeCodes(now),
    viewer,
    /** Finished analytics events, oldest first. */
    events: [] as unknown[],
    /** Device sign-in by code: what a television shows, and the account that accepted it. */
    activations: new Map<string, { code: string; accountId?: string }>(),
    platformTokens: new Tokens<'client'>('platform', now),
    contentTokens: new Tokens<{ accountId: string; contactID: string }>('content', now),
    accessTokens: new Tokens<Session>('access', now),
    refreshTokens: new Tokens<Session>('refresh', now),
    /** Registered players; each stands for its device. */
    clientTokens: new Tokens<string>('player', now),
    licenseTokens: new LicenseTokens(now),
    heartbeatTokens: new Tokens<Watching>('beat', now),
    streams: new Streams(now),
    /** Live events that tests have moved, by identifier. */
    movedEvents: new Map<string, { start: number; length: number }>(),
    adSessions: new Map<string, AdSession>(),
    adReports: [] as AdReport[],
    /** Allow one thing to somebody who has confirmed a code but isn't signed in. */
    onceTokens: new Tokens<string>('once', now),
  };
}

export type State = ReturnType<typeof createState>;
