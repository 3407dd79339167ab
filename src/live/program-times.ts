import type { ResourceRecord } from '../api';
import { getProgramImage as getImage } from '../components';
import { timeOf } from '../utils';

type Program = Pick<ResourceRecord, 'scheduledStartDate' | 'scheduledEndDate'>;

const timesOf = ({ scheduledStartDate, scheduledEndDate }: Program) => ({
  start: timeOf(scheduledStartDate),
  end: timeOf(scheduledEndDate),
  now: Date.now(),
});

// A programme that lacks one of its times is none of these.

export const isFutureProgram = (program: Program): boolean => {
  const { start, end, now } = timesOf(program);
  return start > now && !Number.isNaN(end);
};
export const isPastProgram = (program: Program): boolean => {
  const { start, end, now } = timesOf(program);
  return end < now && !Number.isNaN(start);
};
export const isLiveProgram = (program: Program): boolean => {
  const { start, end, now } = timesOf(program);
  return start <= now && now <= end;
};

/** The programme's own wide picture. */
export const getProgramImage = (program: Parameters<typeof getImage>[0]): string | undefined =>
  getImage(program, 16 / 9);
