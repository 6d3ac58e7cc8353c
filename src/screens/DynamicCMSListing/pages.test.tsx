import { act, fireEvent, screen } from '@testing-library/react-native';

import { t } from '@/i18n';
import { DAY_MS } from '@/i18n/dates';
import { tellChanged } from '@/store/changes';

import { setClock } from '../../../testing/clock';
import { outbox } from '../../../testing/outbox';
import { withWidgets } from '../../../testing/pages';
import { openRoutes, renderScreen } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';

const remote = withLocalService();
withWidgets();

const LINKED_BANNER = 23;

afterEach(() => jest.useRealTimers());

const events = () => outbox('event').map(({ name }) => name);
const tryAgain = async () =>
  fireEvent.press(await screen.findByText(t('components/FailedLoad/tryAgain')));

test.each(['DynamicCMSListing', 'DailyGreetings'] as const)(
  '%s without an id says that there is no such page',
  async (route) => {
    await renderScreen(route);
    await act(remote.quiet);
    expect(screen.getByTestId('page-not-found')).toBeOnTheScreen();
    expect(await remote.requests()).toEqual([]);
  },
);

test.each([
  ['DynamicCMSListing', 404, 'components/CMS/LoadedPage/unavailable'],
  ['DynamicCMSListing', 503, 'components/FailedLoad/advice'],
  ['DailyGreetings', 404, 'components/CMS/LoadedPage/unavailable'],
] as const)('%s after a %i says %s, and keeps its way back', async (route, status, text) => {
  await remote.signIn({ language: 'en' });
  await remote.fail('GET', '/cms/item', status);
  await renderScreen(route, { params: { entityId: '7' } });
  expect(await screen.findByText(t(text))).toBeOnTheScreen();

  fireEvent.press(screen.getByLabelText('Back'));
  expect(openRoutes()).toEqual(['Home']);
});

test('the help page comes at the second try, in the leader’s language', async () => {
  await remote.signIn({ language: 'en' });
  await remote.fail('GET', '/cms/item', 404);
  await renderScreen('DynamicCMSListing', { params: { entityId: '25408' } });
  await act(remote.quiet);
  await tryAgain();
  expect(await screen.findByText('Help')).toBeOnTheScreen();
  await act(remote.quiet);
});

test('greetings are prepared step by step, land once all is ready, and report no banner click', async () => {
  await remote.signIn();
  await remote.fail('GET', '/leader/reset-pl-cache', 404);
  await renderScreen('DailyGreetings', { params: { entityId: LINKED_BANNER } });
  await act(remote.quiet);
  expect(events()).toEqual([]);

  await tryAgain();
  await act(remote.quiet);
  fireEvent.press(await screen.findByRole('button', { name: 'हर ऑर्डर पर कमाई' }));

  const prepare = ['/leader/get-pdg', '/leader/reset-pl-cache'];
  expect((await remote.requests()).map(({ path }) => path)).toEqual([
    ...prepare,
    ...prepare,
    '/cms/item',
    '/cms/item',
  ]);
  expect(events()).toEqual(['DPG Landing']);
});

test('the next morning, the page comes once that day’s greetings are made', async () => {
  const greet = (pl_title: string, times: number) => {
    const body = { type: 'BANNER_LIST_HORIZONTAL', pl_title, list_items: [{}] };
    return remote.answer({ method: 'GET', path: '/cms/item', body, times });
  };
  await remote.signIn();
  // One for the preparation, one for the page.
  await greet('Monday', 2);
  await renderScreen('DailyGreetings', { params: { entityId: 7 } });
  expect(await screen.findByText('Monday')).toBeOnTheScreen();

  await greet('Monday', 1);
  await greet('Tuesday', 2);
  setClock(Date.now() + DAY_MS);
  act(() => tellChanged('day'));
  expect(await screen.findByText('Tuesday')).toBeOnTheScreen();
});
