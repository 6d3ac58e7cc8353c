import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { PzoCxSectionKey, PzoCxSummary } from '@/api/records/customerRequest';
import { saveJsonData } from '@/platform/storage/json';
import { changesSoFar, lastChangeOf, tellChanged } from '@/store/changes';

import { leaderPhones } from '../../../service/neighbourhood/leaderPhones';
import { toasts } from '../../../testing/feedback';
import { renderWithStore } from '../../../testing/render';
import { renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { isWarningDue, noteWarning } from './Card/warning';
import { PzoCxCountdown } from './PzoCxCountdown';
import { requestRows } from './requestRows';
import { pzoCxCount } from './summary';
import { SummaryHeader } from './SummaryHeader';
import { PzoCxWidget } from './Widget/PzoCxWidget';

const remote = withLocalService();

const ACCEPT = '/leader/pl-jodo';
const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();

async function openHome(phone_number: string) {
  await remote.signIn({ language: 'en', phone_number });
  await renderScreen('Home', { draw: PzoCxWidget });
  await act(remote.quiet);
}

/** What an answer loads again is asked for as the first `act` ends. */
async function press(name: string) {
  fireEvent.press(screen.getAllByRole('button', { name })[0]!);
  await act(remote.quiet);
  await act(remote.quiet);
}

/** Waits until the card before it has left. */
async function acceptOnStack(name: string) {
  await waitFor(() =>
    expect(screen.getAllByText('जोड़ें', { includeHiddenElements: true })).toHaveLength(1),
  );
  expect(screen.getByText(name)).toBeTruthy();
  await press('जोड़ें');
}

test.each<[PzoCxSummary, string]>([
  [{ status: 'PENDING_AND_NEW_REQUESTS', allRequests: 123, newRequests: 5 }, '123'],
  [{ status: 'NEW_REQUESTS', allRequests: 7, newRequests: 5 }, '05'],
  [{ status: 'ONLY_REJECTED_REQUESTS', rejectedRequests: null }, '00'],
  [{ status: 'MAPPED_ALL_REQUESTS', allRequests: 7 }, '00'],
])('%j counts %s', (summary, count) => expect(pzoCxCount(summary)).toBe(count));

test.each([
  [null, true],
  ['soon', true],
  [hoursAgo(22), false],
  [hoursAgo(26), true],
  [hoursAgo(-48), false],
])('after a warning at %s, another is due: %s', async (shownAt, isDue) => {
  await saveJsonData('pzocxWarningModalShownAt', shownAt);
  expect(await isWarningDue()).toBe(isDue);
});

test('the hours of the countdown count whole days in', async () => {
  await renderWithStore(<PzoCxCountdown time_left={25 * 3600 + 150} />);
  expect(screen.getByText(/25 घं : 2 मि : \d+ से/)).toBeTruthy();
});

// The service leaves out what is less than a second: asked at once, it would still name them.
test.each([3, 0])(
  '%i seconds before their time is up, the list waits one more',
  async (seconds) => {
    jest.useFakeTimers();
    await renderWithStore(<PzoCxCountdown time_left={seconds} />);
    const before = changesSoFar();
    const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
    wait(seconds * 1000);
    wait(999);
    expect(lastChangeOf(['customers'])).not.toBeGreaterThan(before);
    wait(1000);
    expect(lastChangeOf(['customers'])).toBeGreaterThan(before);
    jest.useRealTimers();
  },
);

test('a list with only rejected requests does not load again by itself', async () => {
  jest.useFakeTimers();
  const summary = { status: 'ONLY_REJECTED_REQUESTS', timeLeft: 0 } as const;
  await renderWithStore(<SummaryHeader summary={summary} onKnowAll={() => {}} />);
  const before = changesSoFar();
  act(() => jest.advanceTimersByTime(2000));
  expect(lastChangeOf(['customers'])).not.toBeGreaterThan(before);
  jest.useRealTimers();
});

test('once the time is up, nobody is offered who has gone', async () => {
  const data = [{ key: 'newRequests', data: [{ user_id: 9, user_name: 'Lata Negi' }] }];
  const summary = { status: 'NEW_REQUESTS', newRequests: 1, timeLeft: 1 };
  await remote.answer({ path: '/leader/pzocx-summary', body: summary });
  await remote.answer({ method: 'POST', path: '/leader/get-pzocx-near-pl-v3', body: { data } });
  await remote.signIn();
  await renderScreen('PzoCx');
  // Only a further answer names her.
  expect(await screen.findByText('Nisha Verma', {}, { timeout: 9000 })).toBeTruthy();
  expect(screen.queryByText('Lata Negi')).toBeNull();
});

test('on Home, whoever is offered next takes the place of those who have gone', async () => {
  const summary = { status: 'NEW_REQUESTS', layout: 'stack', allRequests: 1 };
  await remote.answer({ path: '/leader/pzocx-summary', body: summary, times: 2 });
  const offer = (username: string) =>
    remote.answer({
      method: 'POST',
      path: '/leader/get-pzocx-near-pl-v3',
      body: { data: [{ key: 'newRequests', data: [{ user_id: username, username }] }] },
    });
  await offer('Lata Negi');
  await openHome(leaderPhones.busy);
  await screen.findByText('Lata Negi');

  await offer('Nisha Verma');
  // As the countdown does at its end.
  act(() => tellChanged('customers'));
  expect(await screen.findByText('Nisha Verma')).toBeTruthy();
  expect(screen.queryByText('Lata Negi')).toBeNull();
});

test('later pages join their sections, and unknown ones are dropped', () => {
  const page = (...keys: string[]) => ({
    data: keys.map((key) => ({
      key: key as PzoCxSectionKey,
      data: [{ user_id: key.slice(0, 3) }],
    })),
  });
  const shown = (...pages: ReturnType<typeof page>[]) =>
    requestRows(pages)
      .map((row) => (row.kind === 'heading' ? '#' : row.request.user_id))
      .join(' ');
  expect(shown(page('newRequests'))).toBe('new');
  expect(
    shown(page('newRequests'), page('rejectedRequests', 'other', 'newRequests', 'allRequests')),
  ).toBe('# new new # all # rej');
});

test('the first press only warns; then the stack skips nobody and ends in the Customers tab', async () => {
  await openHome(leaderPhones.busy);
  await screen.findByText('Kavita Nair');
  await press('जोड़ें');
  expect(await remote.bodies(ACCEPT)).toEqual([]);
  await press('Understood');

  for (const name of ['Kavita Nair', 'रमेश गुप्ता', 'Salma Khan', 'Vikas Yadav'])
    await acceptOnStack(name);
  await press('See customers');
  expect(shownRoute().name).toBe('Customers');
});

test('after a failed accept the leader is told, and the request comes back at the bottom', async () => {
  await noteWarning();
  await openHome(leaderPhones.busy);
  await remote.fail('POST', ACCEPT, 501);
  await acceptOnStack('Kavita Nair');
  expect(toasts()).toEqual(['Try again later']);
  for (const name of ['रमेश गुप्ता', 'Salma Khan', 'Vikas Yadav', 'Kavita Nair'])
    await acceptOnStack(name);
});

test('a failed summary ends its spinner and can be asked for again', async () => {
  await remote.fail('GET', '/leader/pzocx-summary');
  await openHome(leaderPhones.approved);
  fireEvent.press(screen.getByText(/try again/i));
  expect(await screen.findByText('नई : 3')).toBeTruthy();
});

test('the list rejects only with a reason, and sends its key', async () => {
  await remote.signIn({ language: 'en' });
  await renderScreen('PzoCx');
  await act(remote.quiet);
  await press('नहीं जोड़ें');
  await press('सबमिट करें');
  fireEvent.press(screen.getByText('They live too far away'));
  await press('सबमिट करें');
  expect(await remote.bodies('/leader/nahi-jodo')).toEqual([
    { user_id: 'near-9000027201', reject_reason: 'TOO_FAR' },
  ]);
  expect(screen.getByText('नई : 2')).toBeTruthy();
});
