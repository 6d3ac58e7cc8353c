import { act, fireEvent, screen } from '@testing-library/react-native';

import type { Change } from '@/api/changes';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { Typography } from '@/components/ui/text/Typography';
import { t } from '@/i18n';
import { NavigationService } from '@/routes/NavigationService';
import { tellChanged } from '@/store/changes';

import { renderScreen } from '../../testing/screen';
import { settle } from '../../testing/store';
import { useLoad } from './useLoad';
import { usePaging } from './usePaging';

let answers = 0;

const ask = jest.fn(async () => {
  await settle();
  answers += 1;
  return { data: `answer ${answers}` };
});

const askPage = jest.fn(async (offset: number) => {
  await settle();
  return Array.from({ length: 10 }, (_, index) => `${offset + index}`);
});

function Orders() {
  const load = useLoad(ask, [], { follows: ['orders'] });
  const paging = usePaging({ askPage, follows: ['orders'], outlastsDay: true });
  return (
    <>
      <Typography>{load.data}</Typography>
      <Typography onPress={paging.loadMore}>{`${paging.rows.length} rows`}</Typography>
      <Typography onPress={() => paging.noteLastSeen(13)}>Scroll</Typography>
      {paging.hasFailed && <FailedLoad onRetry={() => paging.reload()} />}
    </>
  );
}

/** Does it, and waits for the answers that follow. */
async function then(change: () => void) {
  act(change);
  for (let round = 0; round < 5; round += 1) await act(settle);
}

const tell = (...changes: Change[]) => then(() => tellChanged(...changes));
const press = (text: string) => then(() => fireEvent.press(screen.getByText(text)));
const cover = () => then(() => NavigationService.push('Refund'));
const uncover = () => then(() => void NavigationService.goBack());

async function open() {
  await renderScreen('Passbook', { draw: Orders });
  await then(() => {});
}

beforeEach(() => {
  answers = 0;
});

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
  await cover();
  await tell('orders');
  await tell('day');
  expect(ask).toHaveBeenCalledTimes(1);

  await uncover();
  expect(ask).toHaveBeenCalledTimes(2);
  expect(screen.getByText('answer 2')).toBeOnTheScreen();
});

test('a change that could not be loaded is loaded on the next return', async () => {
  await open();
  ask.mockRejectedValueOnce(new Error('offline'));
  await tell('orders');
  expect(screen.getByText('answer 1')).toBeOnTheScreen();

  await cover();
  await uncover();
  expect(screen.getByText('answer 2')).toBeOnTheScreen();
});

test('a list is asked for again as far as it was read, and keeps its rows until then', async () => {
  await open();
  await press('10 rows');
  let answer = (_rows: string[]) => {};
  askPage.mockImplementationOnce(() => new Promise((resolve) => (answer = resolve)));

  await tell('orders');
  expect(screen.getByText('20 rows')).toBeOnTheScreen();
  // She reads on meanwhile.
  await press('Scroll');
  await then(() => answer(['new']));
  expect(askPage.mock.calls.map(([offset]) => offset)).toEqual([0, 10, 0, 1, 11]);
  expect(screen.getByText('21 rows')).toBeOnTheScreen();
});

test('each load follows the day, unless it says that it outlasts it', async () => {
  await open();
  await tell('day');
  expect([ask, askPage].map((load) => load.mock.calls.length)).toEqual([2, 1]);
});

test('one press asks once for each thing that failed, and for nothing else', async () => {
  askPage.mockRejectedValueOnce(new Error('offline'));
  await open();
  await press(t('components/FailedLoad/tryAgain'));
  expect(screen.getByText('10 rows')).toBeOnTheScreen();
  expect([ask, askPage].map((load) => load.mock.calls.length)).toEqual([1, 2]);

  ask.mockRejectedValueOnce(new Error('offline'));
  await tell('orders');
  await tell('retry');
  expect(screen.getByText('answer 2')).toBeOnTheScreen();
  expect([ask, askPage].map((load) => load.mock.calls.length)).toEqual([3, 3]);
});
