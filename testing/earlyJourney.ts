import { act, fireEvent, screen } from '@testing-library/react-native';

import type { EarlyJourney, LeaderUser } from '@/api/records/leader';
import type { RouteParams } from '@/routes/params';
import type { ScreenName } from '@/routes/tree';
import { setTeamLeaderDetails } from '@/store/slices/auth';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { earlyJourneyOf } from '../service/rooms/earlyJourney';
import { renderScreen } from './screen';
import { withLocalService } from './service';

type Scene = { journey?: EarlyJourney; record?: LeaderUser; params?: RouteParams };

/** At the top of the test file of one step of the early journey. */
export function withEarlyJourney(step: ScreenName, reached: EarlyJourney = {}) {
  const remote = withLocalService();
  const settle = () => act(remote.quiet);

  async function open({ journey, record, params }: Scene = {}) {
    const { leader } = await remote.signIn({
      phone_number: leaderPhones.inEarlyJourney,
      language: 'en',
      earlyJourney: { enableEJ: true, ...reached, ...journey },
      ...record,
    });
    const earlyJourney = earlyJourneyOf(leader, remote.origin);
    const after = [setTeamLeaderDetails({ ...leader, earlyJourney })];
    const store = await renderScreen(step, { after, params, beneath: [] });
    await settle();
    return store;
  }

  async function press(text: string | RegExp) {
    fireEvent.press(screen.getByText(text));
    await settle();
  }

  return { remote, open, press };
}
