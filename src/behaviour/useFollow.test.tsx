import { act, fireEvent, screen } from '@testing-library/react-native';

import { Typography } from '@/components/ui/text/Typography';
import { NavigationService } from '@/routes/NavigationService';
import { type Change, tellChanged } from '@/store/changes';

import { renderScreen } from '../../testing/screen';
import { useLoad } from './useLoad';
import { usePaging } from './usePaging';

let answers = 0;
const ask = jest.fn(async () => ({ data: `answer ${++answers}` }));
const askPage = jest.fn(async (offset: number) =>
  Array.from({ length: 10 }, (_, index) => `${offset + index}`),
);
beforeEach(() => {
  answers = 0;
});

const tell = (...changes: Change[]) => act(async () => tellChanged(...changes));

function Orders() {
  const load = useLoad(ask, [], { follows: ['orders', 'day'] });
  const paging = usePaging({ askPage, follows: ['orders'] });
  return (
    <>
      <Typography>{load.data}</Typography>
      <Typography onPress={paging.loadMore}>{`${paging.rows.length} rows`}</Typography>
      <Typography onPress={() => paging.noteLastSeen(13)}>Scroll</Typography>
    </>
  );
}

const open = () => act(async () => void (await renderScreen('Passbook', { draw: Orders })));

const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

test('a change loads again at once on view, another subject’s does not', async () => {
  await open();
  await tell('wallet');
  expect(ask).toHaveBeenCalledTimes(1);

  await tell('orders', 'wallet');
  expect(screen.getByText('answer 2')).toBeOnTheScreen();
  expect(askPage).toHaveBeenCalledTimes(2);
});

test('beneath another screen all changes wait, and are loaded once, on return', async () => {
  await open();
  await act(async () => NavigationService.push('Refund'));
  await tell('orders');
  await tell('day');
  expect(ask).toHaveBeenCalledTimes(1);

  await act(async () => void NavigationService.goBack());
  expect(ask).toHaveBeenCalledTimes(2);
  expect(screen.getByText('answer 2')).toBeOnTheScreen();
});

test('a change that could not be loaded is loaded on the next return', async () => {
  await open();
  ask.mockRejectedValueOnce(new Error('offline'));
  await tell('orders');
  expect(screen.getByText('answer 1')).toBeOnTheScreen();

  await act(async () => NavigationService.push('Refund'));
  await act(async () => void NavigationService.goBack());
  expect(screen.getByText('answer 2')).toBeOnTheScreen();
});

test('a list is asked for again as far as it was read, and keeps its rows until then', async () => {
  await open();
  await press('10 rows');
  await press('Scroll');
  let answer = (_rows: string[]) => {};
  askPage.mockImplementationOnce(() => new Promise((resolve) => (answer = resolve)));

  await tell('orders');
  expect(screen.getByText('20 rows')).toBeOnTheScreen();
  await act(async () => answer(['new']));
  expect(askPage.mock.calls.map(([offset]) => offset)).toEqual([0, 10, 0, 1, 11]);
  expect(screen.getByText('21 rows')).toBeOnTheScreen();
});
