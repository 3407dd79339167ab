import type { EpgChannel, ResourceRecord } from '../types';

/** A date that can't be read compares as neither before nor after. */
const isOnNow = ({ scheduledStartDate, scheduledEndDate }: ResourceRecord) => {
  const now = Date.now();
  return Boolean(
    scheduledStartDate && scheduledEndDate && scheduledStartDate.getTime() <= now && scheduledEndDate.getTime() >= now,
  );
};

export const getAdaptedChannel = (
  channelId: string | null | undefined,
  channels: readonly EpgChannel[] | null | undefined,
): EpgChannel | undefined => channels?.find(({ id }) => id === channelId);

type Channel<Program> = { programs?: readonly Program[] } | null | undefined;

/** The programme that is on air now. */
export const getCurrentLiveProgram = <Program extends ResourceRecord>(channel: Channel<Program>) =>
  channel?.programs?.find(isOnNow);

/** The programme after the one on air. */
export const getNextProgram = <Program extends ResourceRecord>(channel: Channel<Program>): Program | undefined => {
  const current = channel?.programs?.findIndex(isOnNow) ?? -1;
  return current < 0 ? undefined : channel?.programs?.[current + 1];
};

/** The record behind a pressed programme, by its place in the list or else by its id. */
export const getProgramData = <Program extends { id: string }>(
  programs: readonly Program[] | null | undefined,
  pressed: { id: string; programIndex?: number | null },
): Program | undefined =>
  pressed.programIndex ? programs?.[pressed.programIndex] : programs?.find(({ id }) => id === pressed.id);
