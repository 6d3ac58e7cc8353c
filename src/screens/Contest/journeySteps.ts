/*
 * Turns a contest's levels into the steps of its journey, in the order given and after a start
 * step. How far a level lies from the current one decides its icon and wording.
 */
import type { ContestSlab } from '@/api/records/contest';
import { t } from '@/i18n';
import type { JourneyStep } from '@/store/slices/contestViews';

/**
 * `above` is the index minus the current level. With three levels and current 1 it is -1, 0 and 1:
 * a trophy, the profile, and the final icon for the top one.
 */
function makeJourneyStep({ low, payout }: ContestSlab, above: number, isTop: boolean): JourneyStep {
  const step = (icon: JourneyStep['icon'], name = '') => ({
    icon,
    left_side_data: { name: t('screens/Contest/contestDetails/newCustomers'), count: low },
    right_side_data: { name, count: payout },
  });
  if (above < 0) return step('trophyProgressIcon', t('screens/Contest/contestDetails/bonusEarned'));
  if (above === 0) return step('profileIcon', t('screens/Contest/contestDetails/youAreHere'));
  return step(isTop ? 'finalProgressIcon' : 'lockProgressIcon');
}

/** The start, then a step for each level. A contest's result takes the current level's place. */
export function buildJourneySteps(
  slabs: ContestSlab[],
  current: number,
  result?: { customers: number; reward: number },
): JourneyStep[] {
  const steps = slabs.map((slab, index) =>
    makeJourneyStep(slab, index - current, index === slabs.length - 1),
  );
  if (result) {
    // The array is fresh from `map`, so the caller's slabs stay as they are. A `current` equal to
    // the number of levels removes nothing and adds the result at the end.
    steps.splice(current, 1, {
      icon: 'profileIcon',
      left_side_data: {
        name: t('screens/Contest/contestDetails/totalCustomersMade'),
        count: result.customers,
      },
      right_side_data: {
        name: t('screens/Contest/contestDetails/contestEnded'),
        count: result.reward,
      },
    });
  }
  const start = { name: t('screens/Contest/contestDetails/start') };
  return [{ icon: 'startProgressIcon', right_side_data: start }, ...steps];
}
