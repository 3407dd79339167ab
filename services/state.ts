import { Viewer } from './content/viewers';
import { LicenseTokens } from './player/licenseTokens';
import { Streams } from './player/streams';
import { Tokens } from './tokens';
import { Accounts } from './ums/accounts';
import { OneTimeCodes } from './ums/codes';
import { demoAccounts } from './ums/demoAccounts';

/** One viewer's showing of a title with its advertisements. */
export interface AdSession {
  titleId: string;
  seconds: number;
  breaks: number[];
  /** Whether the player reports what it shows, or this program counts what it sends. */
  reportedBy: 'client' | 'server';
}

/** What was seen of an advertisement: "start", "midpoint", "click" … */
interface AdReport {
  titleId: string;
  ad: string;
  event: string;
  time: string;
}

/** How somebody watches a channel or an event: at its edge, from the start while it goes on, or afterwards. */
export type LiveMode = 'LIVE' | 'RESTART' | 'CATCHUP';

export interface Watching {
  contentId: string;
  /** Absent for titles on demand. */
  mode?: LiveMode;
  /** When the player last heard what happened. */
  told: number;
}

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
