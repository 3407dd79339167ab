import type { ResourceRecord } from '../../api';
import { navigationSDK } from '../../navigation';
import { store } from '../../store';
import { ResourceType } from '../../types';
import { isChannel, isMovie, isSeriesContentDetails } from '../../utils';

/** What the rule looks at. Of a title that can't be had, the kind has to do. */
type RatedTitle = { contentType?: string } & Partial<Pick<ResourceRecord, 'rating' | 'programInfo'>>;

const EVENTS: readonly unknown[] = [ResourceType.Event, ResourceType.LiveEvent];
/** What a programme of a channel may be. */
const PROGRAM_TYPES: readonly unknown[] = ['movie', 'series', 'event'];

const isWorthRating = (title: RatedTitle): boolean =>
  isMovie(title) ||
  isSeriesContentDetails(title) ||
  EVENTS.includes(title.contentType) ||
  PROGRAM_TYPES.includes(title.programInfo?.programType);

let ratingsWithoutPin: readonly string[] = [];
/** Takes the edition's table. */
export const setRatingsWithoutPin = (ratings: readonly string[]): void => {
  ratingsWithoutPin = ratings;
};

export const isParentalControlOn = (): boolean =>
  Boolean(store.getState().user.profiles.find(({ main }) => main)?.parentalControl);

/** Whether the title may only be started with the parental PIN. */
export function needsParentalPin(title: RatedTitle): boolean {
  if (!isParentalControlOn() || isChannel(title) || title.contentType === ResourceType.Trailer) return false;
  const rating = title.rating || title.programInfo?.rating;
  return rating ? !ratingsWithoutPin.includes(rating.trim().toUpperCase()) : isWorthRating(title);
}

/** The title that the player may open with, whatever its rating. */
let admittedId: string | undefined;
export const admitToPlayer = (id: string | undefined): void => {
  admittedId = id;
};
export const isAdmittedToPlayer = (id: string | undefined): boolean => id !== undefined && id === admittedId;

/** Whether the player in front was opened with the PIN. */
let isPinGiven = false;
export const notePinGiven = (isGiven: boolean): void => {
  isPinGiven = isGiven;
};
/** What follows in the player can be seen by whoever has given the PIN, and by anybody else if it needs none. */
export const mayGoOnWith = (title: RatedTitle): boolean => isPinGiven || !needsParentalPin(title);
export const passPinOn = (id: string | undefined): void => {
  if (isPinGiven) admitToPlayer(id);
};

/** What the viewer wants to see, while they're asked for the PIN. */
let pendingStart: (() => void) | undefined;

/** Has the right PIN start the title. Its screen is the caller's to open. */
export const keepForPin = (id: string | undefined, start: () => void): void => {
  pendingStart = () => {
    admitToPlayer(id);
    start();
  };
};

/** Plays what the viewer asked for before the PIN, in place of the PIN's screen. */
export const playPendingContent = (): void => {
  const start = pendingStart;
  pendingStart = undefined;
  start?.();
};
export const forgetPendingContent = (): void => {
  pendingStart = undefined;
};

/** Starts a title, or asks for the PIN first: then it takes the place of the PIN's screen. */
export function startWithPin(title: ResourceRecord, start: (replace: boolean) => void, isPinRequired = false): void {
  if (!needsParentalPin(title) && !(isPinRequired && isParentalControlOn())) {
    start(false);
    return;
  }
  keepForPin(title.id, () => start(true));
  navigationSDK.navigate('ParentalPin');
}
