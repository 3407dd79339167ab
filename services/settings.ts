import { z } from 'zod/mini';

/** Far enough for every test. The calendar ends some way behind it. */
const TEN_YEARS_IN_SECONDS = 10 * 365 * 86_400;

const count = () => z.int().check(z.minimum(0), z.maximum(1_000_000));
const seconds = (least = 0) => z.int().check(z.minimum(least), z.maximum(TEN_YEARS_IN_SECONDS));

/** What tests and developers can change while the program runs. `POST /_control/reset` restores the start values. */
export const settingsSchema = z.strictObject({
  /** Answer the launch configuration in plain text, also without a session key. */
  plainConfig: z.boolean(),
  /** Send encrypted configurations whose authentication tag is wrong in one byte. */
  brokenConfig: z.boolean(),
  /** Entries laid over the launch configuration; null removes an entry. */
  config: z.record(z.string(), z.unknown()),
  /** The place where clients seem to be. Null leaves it out of the launch configuration. */
  geo: z.nullable(z.strictObject({ country: z.string(), group: z.string(), zip: z.string() })),
  geoBlocked: z.boolean(),
  /** "archive" is one page of 40 rails with 20 titles each, for measuring. */
  storefront: z.enum(['usual', 'archive']),
  /** Messages shown at the start of the application, as the content platform sends them. */
  systemMessages: z.array(z.record(z.string(), z.unknown())),
  /** Newest version in the application store. */
  newestVersion: z.string(),
  platformTokenSeconds: seconds(),
  contentTokenSeconds: seconds(),
  /** The subscriber's session; it's renewed with a refresh token that doesn't expire. */
  accessTokenSeconds: seconds(),
  /**
   * How long a refresh token stays good once it has served: a client that is reloaded while it waits for the answer never
   * gets to store the new one.
   */
  refreshTokenReuseSeconds: seconds(),
  otpSeconds: seconds(),
  /** One-time codes that an address may ask for within `otpWindowSeconds`. */
  maxOtpCount: count(),
  otpWindowSeconds: seconds(),
  /** Devices per account. */
  maxDevices: count(),
  /** New names of titles, by identifier. */
  renamed: z.record(z.string(), z.string()),
  /** Everything on demand lasts so long, so that its end is near; null for the length that each title tells. */
  filmSeconds: z.nullable(z.int().check(z.minimum(60), z.maximum(36_000))),
  /** Seconds at which every free film and episode stops for advertisements; null leaves it to the titles. */
  adBreaks: z.nullable(z.array(count())),
  /** Streams that an account may watch at the same time, each on a device of its own; 0 refuses them all. */
  maxStreams: count(),
  /** Between two beats of a player. A stream without beats ends after two and a half of them. */
  beatSeconds: seconds(1),
  /** How long a licence token opens the key of a protected title. It can be renewed after that. */
  licenseTokenSeconds: seconds(),
  /** Titles whose playback is refused, by identifier: not in this "place", or "gone". */
  unplayable: z.record(z.string(), z.enum(['place', 'gone'])),
  /** Moves this program's clock, so that tokens expire and programmes end at once. */
  clockOffsetMs: z.int().check(z.minimum(-TEN_YEARS_IN_SECONDS * 1000), z.maximum(TEN_YEARS_IN_SECONDS * 1000)),
});

export type Settings = z.infer<typeof settingsSchema>;

export const startSettings = (plainConfig = false): Settings => ({
  plainConfig,
  brokenConfig: false,
  config: {},
  geo: { country: 'NZ', group: 'nz', zip: '1010' },
  geoBlocked: false,
  storefront: 'usual',
  systemMessages: [],
  newestVersion: '1.0.0',
  platformTokenSeconds: 3600,
  contentTokenSeconds: 3600,
  accessTokenSeconds: 3600,
  refreshTokenReuseSeconds: 10,
  otpSeconds: 600,
  maxOtpCount: 5,
  otpWindowSeconds: 600,
  maxDevices: 5,
  renamed: {},
  filmSeconds: null,
  adBreaks: null,
  maxStreams: 2,
  beatSeconds: 60,
  licenseTokenSeconds: 600,
  unplayable: {},
  clockOffsetMs: 0,
});
