import type { OpenRecord } from '../reply';

/** `Total` counts what is still to be marked, `Delay` what is past its time. */
export type RrdCounts = { Total?: number; Completed?: number; Delay?: number };

export type RrdOverview = {
  /** "pending" or "completed"; null when there is no such work at all. */
  status?: string | null;
  refunds_overview?: RrdCounts;
  pickups_overview?: RrdCounts;
  delivery_overview?: RrdCounts;
  /** The markings that ask for confirmation first. */
  showModalsFor?: string[];
  complaintRaised?: Record<string, string | undefined>;
};

/** The customers of one marking screen. */
export type RrdPage = OpenRecord;
