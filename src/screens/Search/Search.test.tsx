/*
 * Drives the Search screen against a local service: bursts of typing, keywords, late replies,
 * failures and empty answers. The tests open it with `openSearch`, set replies with `answerWith`
 * and change the field with `type`. A reply has to be set before the text that asks for it, and
 * `terms` reads back what was really sent.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { gegetAllPrimaryCategoriesWithProductTypesSuccess as groupsArrive } from '@/store/slices/categories';

import { outbox } from '../../../testing/outbox';
import { product } from '../../../testing/products';
import { renderScreen } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';

const remote = withLocalService();

const PATH = '/leader/search/products';
const GROUPS = {
  tags: [
    { id: 'recent-searches', title: 'Recent', tags: [] },
    { id: 1, title: 'Groceries', tags: ['Ghee'] },
  ],
};

const field = () => screen.getByPlaceholderText('Search Products and Brands');
const type = (text: string) => fireEvent.changeText(field(), text);
const answerWith = (body: object, delayMs = 0) =>
  remote.answer({ method: 'GET', path: PATH, body, delayMs });
const terms = async () => (await remote.requests(PATH)).map(({ query }) => query.searchTerm);

async function openSearch() {
  await remote.signIn({ language: 'en' });
  return renderScreen('Search');
}

test('a burst of typing sends its last term, as typed', async () => {
  await openSearch();
  // The four changes come within one debounce, so each cancels the timer before it. 'a' and 'at'
  // are too short to be sent, 'att' is long enough but replaced in time, and the last must arrive
  // with its spaces and signs intact.
  ['a', 'at', 'att', ' a&#% '].forEach(type);
  expect(screen.getAllByTestId('product-card-skeleton')).toHaveLength(4);
  await screen.findByText(/No matching results found for/);
  expect(await terms()).toEqual([' a&#% ']);
});

test('late keyword groups are taken, and new recent searches wait for the next opening', async () => {
  const store = await openSearch();
  expect(screen.getByRole('progressbar')).toBeTruthy();
  // The groups arrive after the screen has opened, so it has to take them from the store while it
  // is mounted.
  act(() => void store.dispatch(groupsArrive(GROUPS)));
  await answerWith({ searchResults: [product(1), product(2)], recentSearches: ['Ghee'] });

  fireEvent.press(screen.getByText('Ghee'));
  await screen.findByText('दाल 1');
  expect(JSON.stringify(outbox('event'))).toContain(
    '{"search_term":"Ghee","keyword_clicked":true,"r1":"40001","r2":"40002"}',
  );

  fireEvent.press(screen.getByLabelText('Search'));
  expect(screen.getByText('Groceries')).toBeTruthy();
  // The store holds 'Ghee' as a recent search by now, but the screen keeps the groups it took
  // earlier, in which the recent one had no tags.
  expect(screen.queryByText('Recent')).toBeNull();
  expect(store.getState().categories.categoriesWithProductTypes?.[0]?.tags).toEqual(['Ghee']);
});

test('the reply to an earlier term is dropped', async () => {
  await openSearch();
  await answerWith({ searchResults: [product(1)] }, 1500);
  await answerWith({ searchResults: [product(2)] });
  type('first');
  // The first request must have left before the next term is typed. Otherwise the debounce would
  // cancel it, and there would be no late reply to drop.
  await waitFor(async () => expect(await terms()).toHaveLength(1));
  type('second');
  await screen.findByText('दाल 2');
  // Gives the slow reply time to come in. Without this wait the last check could pass too early.
  await act(remote.quiet);
  expect(screen.getByText('दाल 2')).toBeTruthy();
});

test('a failed search shows neither former results nor "no match", and is tried again', async () => {
  await openSearch();
  await answerWith({ searchResults: [product(1)] });
  type('dal');
  await screen.findByText('दाल 1');

  await remote.fail('GET', PATH);
  type('ghee');
  const tryAgain = await screen.findByText('Try again');
  expect(screen.queryByText(/दाल 1|No matching/)).toBeNull();
  // The text is unchanged here, so this also shows that the same term can be asked twice.
  fireEvent.press(tryAgain);
  expect(await screen.findAllByText(/घी/)).not.toHaveLength(0);
});

test('without results the tabs stay, but no pages', async () => {
  await openSearch();
  // The missing list must count as no products, and the null filter must not become a tab or break
  // the row.
  await answerWith({ searchResults: null, filters: [{ filterText: 'Cheap' }, null] });
  type('dal');
  await screen.findByText('No matching results found for dal');
  expect(screen.getByRole('tab', { name: 'Cheap', selected: true })).toBeTruthy();
  expect(screen.queryByTestId('filter-pages')).toBeNull();
});
