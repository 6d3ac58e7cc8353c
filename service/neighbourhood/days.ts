/*
 * Gives moments as ISO texts in UTC and days as texts of the local calendar, both of which sort in
 * order of time.
 */
import { addDays } from 'date-fns/addDays';
import { lightFormat } from 'date-fns/lightFormat';

export const HOUR_MS = 3_600_000;
export const DAY_MS = 24 * HOUR_MS;

/**
 * Negative numbers lie ahead: daysAgo(-0.5) is twelve hours from now.
 */
export const daysAgo = (days: number) => new Date(Date.now() - days * DAY_MS).toISOString();

export const now = () => new Date().toISOString();

/** A day of this machine's calendar: "2024-05-31". Days compare as texts. */
export type Day = string;

export const dayOf = (moment: Date | string): Day => lightFormat(new Date(moment), 'yyyy-MM-dd');

/** 0 is today, 1 tomorrow, -1 yesterday. */
export const dayFromToday = (days: number) => dayOf(addDays(new Date(), days));

export const isToday = (moment?: string) => !!moment && dayOf(moment) === dayFromToday(0);

/**
 * Without a zone the text is read as local time.
 */
export const endOf = (day: Day) => new Date(`${day}T23:59:59`).toISOString();
