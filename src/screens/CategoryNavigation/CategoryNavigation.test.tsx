import { act, fireEvent, screen } from '@testing-library/react-native';

import { failureSyncUser, successSyncUser } from '@/store/slices/configReducer';

import { outbox } from '../../../testing/outbox';
import { reachListEnd } from '../../../testing/pages';
import { product } from '../../../testing/products';
import { renderScreen } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';

const remote = withLocalService();

const PATH = '/leader/products-by-category/';
const types = [1, 2, 3].map((n) => ({
  c_id: n,
  producttype_name_hi: `Type ${n}`,
  producttype_url: `type-${n}`,
}));
const categories = [
  {
    c_id: 1,
    name_hi: 'Food',
    sub_categories: [
      { c_id: 11, name_hi: 'Flour', c_url: 'flour', producttype: types },
      { c_id: 12, name_hi: 'Dal', c_url: 'dal' },
    ],
  },
  { c_id: 2, name_hi: 'Bare' },
];

const answer = (address: string, body: object, times = 1) =>
  remote.answer({ method: 'GET', path: PATH + address, body, times });
const offsets = async (address: string) =>
  (await remote.requests(PATH + address)).map(({ query }) => query.offset);
const chosenTab = (name: string) => screen.getByRole('tab', { name, selected: true });

async function openShelf(params: object) {
  await remote.signIn({ language: 'en' });
  await renderScreen('CategoryNavigationScreen', {
    params: { selectedCat: '1', ...params },
    after: [successSyncUser({ categories })],
  });
  await act(remote.quiet);
}

async function press(text: string) {
  fireEvent.press(screen.getByText(text));
  await act(remote.quiet);
}

test.each([
  [25, ['0', '10', '20']],
  [20, ['0', '10', '20']],
  [9, ['0']],
])('a count of %d asks for %j, however short the pages come', async (count, asked) => {
  await answer('dal', { result: [product(1)], count }, 9);
  await openShelf({ selectedSubCat: '12' });
  for (let end = 0; end < 4; end++) {
    await reachListEnd();
    await act(remote.quiet);
  }
  expect(await offsets('dal')).toEqual(asked);
  expect(screen.getAllByText('दाल 1')).toHaveLength(1);
});

test('a failed first page shows nothing of the former one, and is asked for from its start', async () => {
  await answer('flour', { result: [product(1)], count: 1 });
  await openShelf({ selectedSubCat: 11 });
  await remote.fail('GET', `${PATH}dal`, 404);
  await press('Dal');
  expect(screen.queryByText(/दाल 1|No Product Found/)).toBeNull();

  await press('Try again');
  expect(await offsets('dal')).toEqual(['0', '0']);
});

test.each([
  [3, 'Type 3', ['type-2', 'type-3']],
  [99, 'सभी', ['flour', 'type-1']],
])('the product type %d opens "%s" and its neighbour only', async (pTypeId, tab, loaded) => {
  await openShelf({ selectedSubCat: 11, pTypeId });
  expect(chosenTab(tab)).toBeTruthy();
  const paths = (await remote.requests()).map(({ path }) => path).sort();
  expect(paths).toEqual(loaded.map((address) => PATH + address));
});

test('a sub-category chip reports the selection before the press, and opens "all"', async () => {
  await openShelf({ selectedSubCat: 11, pTypeId: 2 });
  await press('Dal');
  expect(chosenTab('सभी')).toBeTruthy();
  expect(JSON.stringify(outbox('event'))).toContain(
    '{"source":"CAT_IN","cat":"Food","sub":"Dal","ptype":"type-2"}',
  );
});

test('before the categories have come, none is called empty', async () => {
  await remote.signIn({ language: 'en' });
  const params = { selectedCat: 1, selectedSubCat: 12 };
  const store = await renderScreen('CategoryNavigationScreen', { params });
  expect(screen.getAllByTestId('product-card-skeleton')).toHaveLength(3);
  act(() => void store.dispatch(failureSyncUser()));
  expect(screen.getByText('Try again')).toBeVisible();
});

test('a category without sub-categories shows the empty page, and asks for nothing', async () => {
  await openShelf({ selectedSubCat: 'gone' });
  await press('Food');
  await press('Bare');
  expect(screen.getByText('No Product Found')).toBeTruthy();
  expect(screen.queryByText('Flour')).toBeNull();
  expect(await remote.requests()).toEqual([]);
});
