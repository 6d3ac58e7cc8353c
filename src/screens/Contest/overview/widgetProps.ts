import type { Id } from '@/api/reply';
import type { ContestItems } from '@/store/slices/contestViews';

/** What belongs to the screen, and so outlasts a reload, which mounts every widget anew. */
export type ContestVisit = {
  contest_id: Id;
  isPastContest: boolean;
  journeyVisible: boolean;
  hasShownResult: boolean;
  onResultShown: () => void;
};

export type ContestWidgetProps<Type extends keyof ContestItems> = ContestVisit & {
  item: ContestItems[Type];
};
