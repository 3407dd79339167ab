/*
 * Reads the dates of a content record, each as a pair of the date and its raw value. Each step
 * takes its pair from one source: the raw item when there is one, else the adapted copy. The steps
 * are independent, so their order doesn't matter here.
 */
import { type DateStep, readDatePair } from './step';

/**
 * A raw item without st_dt doesn't borrow the adapted start date; the choice hangs on the item,
 * not on the field. Date and raw value therefore can't stem from different sources.
 */
export const initStartDate: DateStep = (raw, adapted) =>
  raw ? readDatePair(raw.st_dt) : { date: adapted?.startDate, raw: adapted?.startDateRaw };

export const initEndDate: DateStep = (raw, adapted) =>
  raw ? readDatePair(raw.ed_dt) : { date: adapted?.endDate, raw: adapted?.endDateRaw };

export const initEventStartDate: DateStep = (raw, adapted) =>
  raw ? readDatePair(raw.ev_st_dt) : { date: adapted?.eventStartDate, raw: adapted?.eventStartDateRaw };

export const initEventEndDate: DateStep = (raw, adapted) =>
  raw ? readDatePair(raw.ev_ed_dt) : { date: adapted?.eventEndDate, raw: adapted?.eventEndDateRaw };

export const initEventReplayEndDate: DateStep = (raw, adapted) =>
  raw ? readDatePair(raw.ev_rp_ed_dt) : { date: adapted?.eventReplayEndDate, raw: adapted?.eventReplayEndDateRaw };

export const initScheduledStartDate: DateStep = (raw, adapted) =>
  raw ? readDatePair(raw.sc_st_dt) : { date: adapted?.scheduledStartDate, raw: adapted?.scheduledStartDateRaw };

export const initScheduledEndDate: DateStep = (raw, adapted) =>
  raw ? readDatePair(raw.sc_ed_dt) : { date: adapted?.scheduledEndDate, raw: adapted?.scheduledEndDateRaw };

/**
 * The adapted copy already holds both forms, so nothing is parsed again on that path.
 */
export const initLicenseWindowStartDate: DateStep = (raw, adapted) =>
  raw ? readDatePair(raw.lws) : { date: adapted?.licenseWindowStartDate, raw: adapted?.licenseWindowStartDateRaw };

export const initLicenseWindowEndDate: DateStep = (raw, adapted) =>
  raw ? readDatePair(raw.lwe) : { date: adapted?.licenseWindowEndDate, raw: adapted?.licenseWindowEndDateRaw };

export const initCompetitionStartDate: DateStep = (raw, adapted) =>
  raw ? readDatePair(raw.cmp_st_dt) : { date: adapted?.competitionStartDate, raw: adapted?.competitionStartDateRaw };

export const initCompetitionEndDate: DateStep = (raw, adapted) =>
  raw ? readDatePair(raw.cmp_ed_dt) : { date: adapted?.competitionEndDate, raw: adapted?.competitionEndDateRaw };
