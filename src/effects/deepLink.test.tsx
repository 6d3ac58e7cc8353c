import { createAction } from '@reduxjs/toolkit';
import { act } from '@testing-library/react-native';

import { APPLINK_PREFIX } from '@/platform/settings';
import { getData } from '@/platform/storage';
import { NavigationService } from '@/routes/NavigationService';
import { setFetchMeCompleted } from '@/store/slices/auth';
import {
  appLinkConfigured,
  handleAppLink,
  setHashResult,
  setReferer,
} from '@/store/slices/deepLink';
import { setHomeMounted } from '@/store/slices/misc';

import { openScreens, signIn, startNavigator } from '../../testing/navigator';
import { shownRoute } from '../../testing/screen';
import { deepLinkWatchers, handOverKeptLink } from './deepLink';
import { every } from './handlers';
import { navigateWatchers } from './navigate';

const leaderFound = createAction('leaderFound');
const effects = [deepLinkWatchers, navigateWatchers, [every(leaderFound, handOverKeptLink)]];

const forced = handleAppLink({ forceNavigate: true });
const referer = setReferer({
  hashResult: { nav_screen: 'PlContest', nav_params: { from: 'advert' } },
  installReferrer: { utm_source: 'store' },
});

async function pass(ms: number) {
  // In steps, so that the navigator draws between two tries.
  for (let passed = 0; passed < ms; passed += 50)
    await act(() => jest.advanceTimersByTimeAsync(50));
}

async function goBack() {
  act(() => void NavigationService.goBack());
  await pass(50);
}

test('a link kept while signed out opens once, when Home first shows', async () => {
  const { send, receiveLink } = await startNavigator({ after: [], effects });
  await receiveLink('pelorin-leader://open?app_screen=ProductDetails&slug=aloo%20pyaz');

  await send(...signIn(), leaderFound(), setFetchMeCompleted());
  await pass(500);
  expect(openScreens()).toEqual(['Home']);

  await send(setHomeMounted());
  await pass(250);
  expect(shownRoute()).toEqual({
    name: 'ProductDetails',
    params: { app_screen: 'ProductDetails', slug: 'aloo pyaz' },
  });

  await goBack();
  await send(leaderFound(), setFetchMeCompleted(), setHomeMounted());
  await pass(500);
  expect(openScreens()).toEqual(['Home']);
});

test('an app link waits to be resolved, opens its screen, and is then spent', async () => {
  const { send } = await startNavigator({ effects });
  await send(forced, setHashResult({ nav_screen: 'Savlo' }));
  await pass(200);
  expect(openScreens()).toEqual(['Home']);

  await send(appLinkConfigured());
  await pass(200);
  expect(openScreens()).toEqual(['Home', 'Sav lo']);

  await goBack();
  await send(forced);
  await pass(1200);
  expect(openScreens()).toEqual(['Home']);
});

test.each(['launch', 'live'])(
  'a %s link that has opened its screen leaves her where she has gone on to',
  async (kind) => {
    const link = `${APPLINK_PREFIX}?app_screen=Passbook`;
    const { send, receiveLink } = await startNavigator({
      effects,
      link: kind === 'launch' ? link : undefined,
    });
    if (kind === 'live') await receiveLink(link);
    await send(setHashResult({ nav_screen: 'Passbook' }), appLinkConfigured());
    await pass(50);
    act(() => NavigationService.navigate('WithdrawMoney'));

    // The install report may take until now.
    await send(forced);
    await pass(200);
    expect(openScreens()).toEqual(['Home', 'Passbook', 'WithdrawMoney']);
  },
);

test("the install referrer's target waits for a complete leader, and opens once ever", async () => {
  const { send } = await startNavigator({
    after: [...signIn({ pincode: '' }), referer, appLinkConfigured()],
    effects,
  });
  await send(forced);
  await pass(50);
  await send(...signIn());
  await pass(1200);
  expect(openScreens()).toEqual(['Home']);

  await send(handleAppLink());
  await pass(200);
  expect(shownRoute()).toEqual({
    name: 'PlContest',
    params: { from: 'advert', utm_source: 'store' },
  });

  await goBack();
  await send(forced);
  await pass(200);
  expect(openScreens()).toEqual(['Home']);

  await send(
    setHashResult({
      nav_screen: 'Search',
      nav_params: { q: 'a', page: 1 },
      searchParams: { q: 'b' },
    }),
    forced,
  );
  await pass(200);
  expect(shownRoute()).toEqual({ name: 'Search', params: { q: 'b', page: 1 } });
});

test('unforced, a screen that was shown already counts as reached', async () => {
  const { send } = await startNavigator({ link: 'pelorin-leader://pz/PlContest', effects });
  await goBack();
  await send(referer, appLinkConfigured(), handleAppLink());
  await pass(200);
  expect(openScreens()).toEqual(['Home']);
  expect(await getData('REFERER_NAVIGATED')).toBe(true);
});

test('a target out of reach is given up, and tried again at the next asking', async () => {
  const { send } = await startNavigator({ after: signIn({ is_serviceable: false }), effects });
  await send(setHashResult({ nav_screen: 'Passbook' }), appLinkConfigured(), forced);
  await pass(1200);
  await send(...signIn());
  await pass(300);
  expect(openScreens()).toEqual(['Home']);
  expect(await getData('REFERER_NAVIGATED')).toBeUndefined();

  await send(handleAppLink());
  await pass(200);
  expect(openScreens()).toEqual(['Home', 'Passbook']);
});
