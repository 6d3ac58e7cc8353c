/*
 * Chooses the component for an entry of a contest's page and decides whether it applies now. Three
 * conditions are worked out from the visit and the details, then combined for each type.
 */
import type { ContestDetailsView, ContestWidgetItem } from '@/store/slices/contestViews';

import { ContestBanner, ContestRules, EligibilityBanner, TipsBanner } from './banners';
import { ContestUpdate } from './ContestUpdate';
import { YourJourney } from './journey/YourJourney';
import { OrdersPlacedCard } from './OrdersPlacedCard';
import { MyPerformance } from './result/MyPerformance';
import type { ContestVisit } from './widgetProps';
import { YourTask } from './YourTask';

type Props = {
  entry: ContestWidgetItem;
  details: Partial<ContestDetailsView>;
  visit: ContestVisit;
};

/** Draws an entry, unless it doesn't apply to the state that the contest is in. */
export function ContestWidgetSwitch({ entry: { type, item }, details, visit }: Props) {
  // Either source is enough: the list it was opened from, or the loaded details, which also catch
  // a contest that ended after the list was loaded.
  const isOver = visit.isPastContest || details.contest_ended;
  const takesPart = !details.can_only_view;
  // A start date is taken to mean that the contest is still ahead, the same field that brings up
  // the countdown bar.
  const hasBegun = !details.contest_start_date;

  // A condition that fails gives `false`, which React draws as nothing. Each case narrows `item`
  // to its own type.
  switch (type) {
    case 'CONTEST_BANNER':
      return <ContestBanner {...visit} item={item} />;
    case 'ELIGIBILITY_BANNER':
      return !takesPart && <EligibilityBanner {...visit} item={item} />;
    case 'CONTEST_RULES':
      return !isOver && <ContestRules {...visit} item={item} />;
    case 'TIPS_BANNER':
      return takesPart && !isOver && <TipsBanner {...visit} item={item} />;
    case 'CONTEST_UPDATE':
      return takesPart && <ContestUpdate {...visit} item={item} />;
    case 'YOUR_TASK':
      return takesPart && hasBegun && !isOver && <YourTask {...visit} item={item} />;
    case 'MY_PERFORMANCE':
      return takesPart && <MyPerformance {...visit} item={item} />;
    case 'ORDERS_PLACED_CARD':
      return takesPart && <OrdersPlacedCard {...visit} item={item} />;
    case 'YOUR_JOURNEY':
      return takesPart && hasBegun && <YourJourney {...visit} item={item} />;
  }
}
