import { ApiFailure } from '@/api/failure';
import type { Reply } from '@/api/reply';
import { restoreToken, signOut } from '@/store/slices/auth';
import { selectSnackbar, showSnackbar } from '@/store/slices/snackbar';
import { leaderChanged } from '@/store/storeActions';

import { toasts } from '../../testing/feedback';
import { startStore } from '../../testing/store';
import { sendOnce } from './sendOnce';

const lost = new ApiFailure('noConnection');
const accepted = { status: 200, data: 'new' } as Reply<string>;
let subject = 0;

/** A service that takes each write, says what it holds, and fails as told. */
function start(standsAlone = false) {
  const held: string[] = [];
  const fail = { send: false, look: 0 };
  subject += 1;
  return {
    held,
    fail,
    write: (text: string) =>
      sendOnce(
        `note ${subject}`,
        async () => {
          held.push(text);
          if (fail.send) throw lost;
          return accepted;
        },
        async () => {
          if (fail.look-- > 0) throw lost;
          return held.length > 0 && held[0]!;
        },
        { input: text, standsAlone },
      ),
  };
}

test('a lost answer is looked for until the line is back', async () => {
  const { write, fail, held } = start();
  Object.assign(fail, { send: true, look: 2 });
  expect(await write('rice')).toEqual({ found: 'rice' });
  expect(held).toEqual(['rice']);
});

test.each([
  ['the same', 'rice', { found: 'rice' }, false],
  ['another', 'atta', undefined, true],
])(
  'while nothing is known, nothing more is sent; then %s text',
  async (_, second, sent, isTold) => {
    const { write, fail, held } = start();
    Object.assign(fail, { send: true, look: Infinity });
    expect(await write('rice')).toBeUndefined();
    expect(await write('rice')).toBeUndefined();

    Object.assign(fail, { send: false, look: 0 });
    expect(await write(second)).toEqual(sent);
    expect(held).toEqual(['rice']);
    expect(toasts().some((text) => /पहुँच गया/.test(text))).toBe(isTold);
  },
);

test.each([
  ['beside others goes out at the next press', false, ['rice', 'atta']],
  ['only once is not sent while the earlier one stands', true, ['rice']],
])('changed after a lost answer, what can stand %s', async (_, standsAlone, sent) => {
  const { write, fail, held } = start(standsAlone);
  Object.assign(fail, { send: true, look: Infinity });
  await write('rice');
  Object.assign(fail, { send: false, look: 0 });
  await write('atta');
  await write('atta');
  expect(held).toEqual(sent);
  expect(toasts().filter((text) => /पहुँच गया/.test(text))).toHaveLength(standsAlone ? 2 : 1);
});

test('once the service takes a new one, it is sent', async () => {
  const { write, fail, held } = start(true);
  fail.send = true;
  await write('rice');
  expect(await write('atta')).toBeUndefined();

  held.length = 0;
  fail.send = false;
  expect(await write('atta')).toEqual({ body: 'new' });
});

test('after a log-out, nobody hears that a write has failed', async () => {
  const { store } = await startStore();
  store.dispatch(restoreToken({ token: 'hers' }));
  const tellFailure = jest.fn();
  const fail = async () => {
    throw lost;
  };
  const look = async () => {
    store.dispatch(signOut());
    return false as const;
  };
  await sendOnce('note', fail, look, { tellFailure });
  expect(tellFailure).not.toHaveBeenCalled();
});

test.each([true, false])(
  'nothing says that it failed before the look has ended (it stands: %s)',
  async (stands) => {
    const { store } = await startStore();
    const isTold = () => selectSnackbar(store.getState()).shouldShow;
    const toldMeanwhile: boolean[] = [];
    async function timeOut(): Promise<never> {
      store.dispatch(showSnackbar({ message: 'Later' }));
      throw new ApiFailure('timeOut');
    }
    async function look() {
      toldMeanwhile.push(isTold());
      return stands;
    }
    await sendOnce(`slow note ${stands}`, timeOut, look);
    expect([...toldMeanwhile, isTold()]).toEqual([false, !stands]);
  },
);

test('what another leader has lost is not looked for', async () => {
  const { store } = await startStore();
  const { write, fail } = start();
  Object.assign(fail, { send: true, look: Infinity });
  await write('rice');

  store.dispatch(leaderChanged());
  Object.assign(fail, { send: false, look: 0 });
  expect(await write('rice')).toEqual({ body: 'new' });
});
