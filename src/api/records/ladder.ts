import type { Id } from '../reply';

type Maybe<Fields> = { [Key in keyof Fields]?: Fields[Key] | null };

export type LglTarget = Maybe<{
  id: Id;
  current_state: number;
  target: number;
  title_text_template: string;
  sub_title_text_template: string;
}>;

export type LglReward = Maybe<{
  title: string;
  /** A leading "*" is drawn as a mark of its own. */
  sub_title: string;
  icon: string;
  cta_link: string;
  cta_type: string;
}>;

export type LglLevel = Maybe<{
  name: string;
  priority: number;
  icon: string;
  /** "2024-03-31": the day on which the targets begin anew. */
  config_end_date: string;
  eligibility: LglTarget[];
  rewards: LglReward[];
  /** Lines end with a backslash and an "n"; a line that begins with "*" is a bullet. */
  tnc: string;
}>;

/** Last month's achievement. In a point, "**" marks bold words. */
export type LglMonthStats = Maybe<{ start_date: string; end_date: string; points: string[] }>;

export type LglData = Maybe<{
  currentLevel: LglLevel;
  /** Without a name on the top level. */
  nextLevelToShow: LglLevel;
  /** All that lie ahead, the next one first. */
  inCompleteLevels: LglLevel[];
  widget: LglMonthStats;
  blacklisted: boolean;
  headerSubTitle: string;
}>;

/** It may pass 100. A target of 0 is reached from the start. */
export function percentageOf({ current_state, target }: LglTarget) {
  if (target == null) return 0;
  return Number(target) === 0 ? 100 : (100 * Number(current_state)) / target || 0;
}
