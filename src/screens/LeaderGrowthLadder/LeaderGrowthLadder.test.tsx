/*
 * Opens the ladder against a local service and checks when it asks for the journey, what it shows
 * and where its controls lead. Each test sets the answer first, then opens the page with
 * openLadder, which may put a journey or an error into the store beforehand. Most outcomes are
 * read from the visible texts, others from the counted requests, the toasts and the recorded
 * events.
 */
import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';

import type { LglData } from '@/api/records/ladder';
import { LoadingView } from '@/components/ui/feedback/LoadingView';
import { tellChanged } from '@/store/changes';
import { setLanguage } from '@/store/slices/auth';
import { getLGLFail, getLGLSuccess } from '@/store/slices/lgl';

import { toasts } from '../../../testing/feedback';
import { outbox } from '../../../testing/outbox';
import { renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { lglWatchers } from './effects';

const remote = withLocalService();

const PATH = '/leader/lgl/my-journey';
/**
 * The reward carries the level's name, so a text such as "Iron gift" tells whose rewards are
 * shown.
 */
const level = (name: string) => ({ name, priority: 1, rewards: [{ title: `${name} gift` }] });
/**
 * Iron is both the next level and the first of the incomplete ones. LockedLevelsBlock counts on
 * that order when it skips the first.
 */
const JOURNEY: LglData = {
  currentLevel: level('Tin'),
  nextLevelToShow: level('Iron'),
  inCompleteLevels: [level('Iron'), level('Brass'), level('Pearl')],
};

/**
 * An end date long past, so this journey is out of date on whatever day the tests run.
 */
const LAST_MONTH: LglData = {
  ...JOURNEY,
  currentLevel: { ...level('Tin'), config_end_date: '2020-01-31' },
};

const answerWith = (body: LglData) => remote.answer({ method: 'GET', path: PATH, body });
/**
 * All recorded events as one string, so a test can look for a fragment without knowing the other
 * fields.
 */
const events = () => JSON.stringify(outbox('event'));

/**
 * Signs in, renders the page with the given actions in its store and waits until the requests have
 * settled. The details screen is registered, too, so that navigating there works.
 */
async function openLadder(...after: Action[]) {
  await remote.signIn({ language: 'en' });
  await renderScreen('LeaderGrowthLadder', {
    also: ['LeaderLadderDetails'],
    effects: [lglWatchers],
    after,
  });
  await act(remote.quiet);
}

// The number is how many requests the opening makes. Only a current journey without a block is
// shown as it is; an old error, a block or a past month is asked about again and must leave no
// trace.
test.each([
  ['nothing', [], 1],
  ['an old error', [getLGLFail({ response: { data: { error: 'Old' } } })], 1],
  ['a block', [getLGLSuccess({ ...JOURNEY, blacklisted: true })], 1],
  ['a journey', [getLGLSuccess(JOURNEY)], 0],
  ['last month’s journey', [getLGLSuccess(LAST_MONTH)], 1],
])('an opening that finds %s shows the ladder', async (_, stored, requests) => {
  await answerWith(JOURNEY);
  await openLadder(...stored);
  expect(await remote.requests(PATH)).toHaveLength(requests);
  expect(screen.getByText('unlock Iron')).toBeTruthy();
  expect(screen.queryByText('You have been blacklisted')).toBeNull();
  expect(toasts()).toEqual([]);
});

// The answer is as old as what was stored. If an outdated journey alone were reason enough to ask,
// each answer would set off another request, so the count has to stay at one.
test('a new month is asked for once, also when the service has not begun it', async () => {
  await answerWith(LAST_MONTH);
  await openLadder(getLGLSuccess(LAST_MONTH));
  await act(remote.quiet);
  expect(await remote.requests(PATH)).toHaveLength(1);
});

test.each([
  ['a new day', () => tellChanged('day')],
  ['an order', () => tellChanged('orders')],
])('a page that stays open asks again after %s', async (_, change) => {
  // The first answer serves the opening. The second is put in place only when the page has
  // settled, so it can reach the page only through the change.
  await answerWith(LAST_MONTH);
  await openLadder();
  await answerWith(JOURNEY);
  act(change);
  await act(remote.quiet);
  expect(screen.getByText('unlock Iron')).toBeTruthy();
});

// The stored journey names the next level in Hindi and only the service's answer says "Iron", so
// finding it proves that the change of language led to a new request.
test('another language brings its own texts', async () => {
  await answerWith(JOURNEY);
  await openLadder(
    getLGLSuccess({ ...JOURNEY, nextLevelToShow: level('लोहा') }),
    setLanguage('en'),
  );
  expect(screen.getByText('unlock Iron')).toBeTruthy();
});

test('a refusal with a reason says it, and closes the page', async () => {
  // The reason in the body makes the difference: with it the page closes, while the failure in the
  // next test has none and leaves the page open with a retry.
  await remote.fail('GET', PATH, 400, { error: 'Not for you yet' });
  await openLadder();
  expect(toasts()).toContain('Not for you yet');
  expect(shownRoute().name).toBe('Home');
});

test('after another failure nothing repeats until the leader tries again', async () => {
  await remote.fail('GET', PATH, 404);
  await openLadder();
  // The page has settled by now, so a single request means that it doesn't retry by itself.
  expect(await remote.requests(PATH)).toHaveLength(1);
  await answerWith(JOURNEY);
  fireEvent.press(screen.getByText('Try again'));
  // Checked right after the press, before anything is awaited; later the answer could already have
  // replaced the loading view.
  expect(screen.UNSAFE_queryByType(LoadingView)).not.toBeNull();
  expect(await screen.findByText('unlock Iron')).toBeTruthy();
  expect(screen.UNSAFE_queryByType(LoadingView)).toBeNull();
});

test("the back key leaves a blacklisted leader's ladder", async () => {
  await answerWith({ blacklisted: true });
  await openLadder();
  // React Native reports Android's back key to a modal through onRequestClose, which is what this
  // sets off.
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(shownRoute().name).toBe('Home');
});

// Iron is the only level ahead and has its own card, so the locked block has nothing left to show.
// The current level is null, and the pattern would also catch a "null" printed as text.
test('a single level ahead makes no locked block, and null fields count as missing', async () => {
  await openLadder(
    getLGLSuccess({ ...JOURNEY, currentLevel: null, inCompleteLevels: [level('Iron')] }),
  );
  expect(screen.getByRole('button', { name: 'Iron gift' })).toBeEnabled();
  expect(screen.queryByText(/more benefits|Achievement|null/)).toBeNull();
});

// One row for each way to the details: the header, the next level's heading, the first locked card
// and a further locked row. Only the header leads to the level already reached, so it alone opens
// unlocked.
test.each([
  ['Tin: View details', 'Tin', false],
  ['Iron: View details', 'Iron', true],
  ['Unlock Brass to enjoy more benefits', 'Brass', true],
  ['Pearl: View details', 'Pearl', true],
])('"%s" opens %s', async (control, name, locked) => {
  await openLadder(getLGLSuccess(JOURNEY));
  fireEvent.press(screen.getByRole('button', { name: control }));
  await screen.findByText(`${name} Target To Be`);

  // A locked level's rewards are shown but can't be pressed.
  expect(screen.getByRole('button', { name: `${name} gift`, disabled: locked })).toBeTruthy();
  // The flag doubles as the expected presence: the terms belong to locked levels only.
  expect(!!screen.queryByText('Terms & Conditions')).toBe(locked);
  expect(events()).toContain(`{"locked":${locked}}`);
  // The header navigates by itself, while the other three go through useOpenLevel; only for those
  // is an event with the level's name expected.
  expect(events().includes(`{"module_name":"${name}"}`)).toBe(locked);
});
