import { inspect } from 'node:util';

import axios, { AxiosError } from 'axios';
import { getItemAsync } from 'expo-secure-store';

import { startCrashReports } from '@/analytics/crashReports';
import { latest } from '@/effects/handlers';
import { setText, USER_TOKEN } from '@/platform/storage';
import { changesSoFar, hearChanges, lastChangeOf } from '@/store/changes';
import { restoreToken, signOutUser } from '@/store/slices/auth';
import { resetRedux } from '@/store/storeActions';

import { mendLine } from '../../testing/faults/line';
import { outbox } from '../../testing/outbox';
import { withLocalService } from '../../testing/service';
import { startStore } from '../../testing/store';
import { attributionClient, postApplinkEvent } from './attribution';
import { del, get, patch, post, upload } from './client';
import { failureBody, failureStatus, isNoAnswer, isTimeOut, needsNoMessage } from './failure';
import { apiClient } from './http';
import { isUntold } from './policy';
import { getToken } from './session';

const TRY_LATER = 'कुछ देर बाद प्रयास करे';
const UNDER_REPAIR = 'हमारे सर्वर पे कुछ काम चल रहा है। जल्द ही वापस आयेंगे ।';

const NOTHING = { touches: [] };

const remote = withLocalService();
const signedOut = jest.fn();
let store: Awaited<ReturnType<typeof startStore>>['store'];

beforeEach(async () => {
  ({ store } = await startStore([latest(signOutUser, signedOut)]));
});
afterEach(() => jest.useRealTimers());

function shown() {
  const { shouldShow, message, bottom } = store.getState().snackbar;
  return shouldShow ? [message, bottom] : null;
}

const failureFrom = (call: Promise<unknown>) =>
  call.then(
    () => Promise.reject(new Error('The call did not fail.')),
    (error: unknown) => error,
  );

describe('what each answer comes to', () => {
  const needsCode = { error: 'OTP_VERIFICATION_FAILED', otpLength: 6 };

  test.each([
    [200, { name: 'Meera' }, 'reply', null],
    [200, 'SERVER_UNAVAILABLE', 'no value', [TRY_LATER, 45]],
    [200, 'SERVER_UNAVAILABLE soon', 'reply', null],
    [400, { message: 'गलत कोड' }, 'failure', ['गलत कोड', 45]],
    [400, { message: '' }, 'failure', null],
    [400, { message: { field: 'otp' } }, 'failure', null],
    [401, { message: 'Unauthorized' }, 'failure', null],
    [402, {}, 'no value', [TRY_LATER, 45]],
    [404, { message: 'Not found' }, 'no value', [TRY_LATER, 45]],
    [412, needsCode, 'reply', null],
    [429, 'Slow down', 'failure', ['Slow down', 0]],
    [429, '', 'failure', null],
    [429, { message: 'Too many' }, 'failure', ['Too many', 0]],
    [429, { wait: 30 }, 'failure', [TRY_LATER, 0]],
    [499, {}, 'no value', [TRY_LATER, 45]],
    [500, { message: 'Stack trace' }, 'failure', [UNDER_REPAIR, undefined]],
    [501, {}, 'failure', null],
    [503, {}, 'failure', null],
  ])('%i with %j: %s', async (status, body, ending, message) => {
    await remote.signIn();
    await remote.fail('GET', '/thing', status, body);

    const call = get('/thing');
    if (ending === 'failure') {
      const failure = await failureFrom(call);
      expect(failureStatus(failure)).toBe(status);
      // Else the press that waits for it would tell her nothing, or twice.
      expect(isUntold(failure)).toBe(message === null && status !== 401);
    } else expect(await call).toEqual(ending === 'reply' ? { status, data: body } : undefined);

    expect(shown()).toEqual(message);
    expect(signedOut).toHaveBeenCalledTimes(status === 401 ? 1 : 0);
    expect(await remote.requests('/thing')).toHaveLength(status >= 500 ? 4 : 1);
  });

  test('a time-out says to try later, and is no answer', async () => {
    jest.replaceProperty(apiClient.defaults, 'timeout', 50);
    await remote.answer({ path: '/thing', status: 200, delayMs: 60_000 });
    const failure = await failureFrom(get('/thing'));
    expect([isTimeOut(failure), isNoAnswer(failure)]).toEqual([true, true]);
    expect(shown()).toEqual([TRY_LATER, 45]);
  });

  test('no connection is silent, and is no answer', async () => {
    apiClient.defaults.baseURL = 'http://127.0.0.1:1';
    expect(isNoAnswer(await failureFrom(get('/thing')))).toBe(true);
    expect(shown()).toBeNull();
  });

  test.each([
    [400, false],
    [500, false],
    [502, true],
    [504, true],
    [505, false],
  ])('after %i a write may have gone through: %s', async (status, isOpen) => {
    await remote.fail('POST', '/order', status, { error: 'why' });
    const failure = await failureFrom(post('/order', NOTHING));
    expect(isNoAnswer(failure)).toBe(isOpen);
    expect(failureBody(failure)).toEqual({ error: 'why' });
  });
});

describe('whoever shows what a write has touched hears of it', () => {
  test('after its caller has gone on, who may ask for the same', async () => {
    const order: string[] = [];
    const stop = hearChanges(() => order.push('others'));
    await remote.fail('POST', '/thing', 200, {});
    await post('/thing', { touches: ['orders'] }).then(() => order.push('caller'));
    await new Promise((resolve) => setTimeout(resolve));
    stop();
    expect(order).toEqual(['caller', 'others']);
  });

  test.each([
    ['accepted', { status: 200 }, true, true],
    ['refused, as it had changed elsewhere', { status: 400 }, true, false],
    ['asked for the customer’s code', { status: 412 }, false, false],
    ['without an answer', { status: 503 }, true, false],
  ])('%s', async (_ending, answer, isTold, isToldOfQuiet) => {
    await remote.answer({ method: 'POST', path: '/order', times: 2, ...answer });
    for (const [isQuiet, isNews] of [
      [false, isTold],
      [true, isToldOfQuiet],
    ]) {
      const before = changesSoFar();
      await post('/order', { touches: ['orders'], isQuiet }).catch(() => {});
      expect(lastChangeOf(['orders']) > before).toBe(isNews);
      expect(lastChangeOf(['wallet'])).toBeLessThanOrEqual(before);
    }
  });
});

describe('repeats', () => {
  test.each([
    ['a read', apiClient, () => get('/thing')],
    ['an attribution event', attributionClient, () => postApplinkEvent({})],
  ])('%s that hangs at its second try ends there, as a time-out', async (_what, client, call) => {
    let tries = 0;
    // As Android: its own limit, too, is reported as a lost connection.
    jest.replaceProperty(axios.defaults, 'adapter', (config) => {
      tries += 1;
      return new Promise((_resolve, reject) => {
        const fail = () => reject(new AxiosError('Network Error', AxiosError.ERR_NETWORK, config));
        if (tries === 1 || config.timeout) fail();
        config.signal?.addEventListener?.('abort', fail);
      });
    });
    jest.replaceProperty(client.defaults, 'timeout', 20);

    expect(isTimeOut(await failureFrom(call()))).toBe(true);
    expect(tries).toBe(2);
  });

  test('a read that works on the last try shows nothing', async () => {
    await remote.answer({ path: '/thing', status: 500, times: 3 });
    await remote.answer({ path: '/thing', body: 'there' });
    expect((await get('/thing'))?.data).toBe('there');
    expect(shown()).toBeNull();
  });

  test.each([
    ['POST', post],
    ['PATCH', patch],
    ['DELETE', del],
  ])('a %s is never sent twice', async (method, write) => {
    await remote.answer({ method, path: '/order', status: 503, times: 4 });
    await failureFrom(write('/order', NOTHING));
    expect(await remote.requests('/order')).toHaveLength(1);
  });

  test.each([
    [503, 2, 'accepted'],
    [500, 1, 'told'],
  ])('a write that counts once and meets a %i is sent %i times, and %s', async (status, times) => {
    await remote.answer({ method: 'POST', path: '/mark', status });
    await remote.answer({ method: 'POST', path: '/mark', body: 'done' });
    const reply = await post('/mark', { touches: [], about: 'mark', countsOnce: true }).catch(
      () => undefined,
    );
    expect(await remote.requests('/mark')).toHaveLength(times);
    expect([reply?.data, shown()]).toEqual(
      times > 1 ? ['done', null] : [undefined, [UNDER_REPAIR, undefined]],
    );
  });

  describe('of a write that counts once', () => {
    type Fault = [code: string, seconds: number];
    const BROKEN: Fault = [AxiosError.ERR_NETWORK, 0];
    const BREAKS_LATE: Fault = [AxiosError.ERR_NETWORK, 8];
    const SILENT: Fault = [AxiosError.ECONNABORTED, 10];

    const choose = (day: string, subject = 'return 5') =>
      post('/day', { body: { day }, touches: [], about: subject, countsOnce: true });

    /** The next tries fail like this, all others are answered. Returns what was tried. */
    function planLine(...faults: Fault[]) {
      const tries: string[] = [];
      let now = Date.now();
      jest.spyOn(Date, 'now').mockImplementation(() => now);
      apiClient.defaults.adapter = async (config) => {
        tries.push(JSON.parse(config.data).day);
        const [code, seconds] = faults.shift() ?? ['', 0];
        now += seconds * 1000;
        if (code) throw new AxiosError('', code, config);
        return { status: 200, data: 'done', statusText: '', headers: {}, config };
      };
      return tries;
    }
    afterEach(mendLine);

    test.each<[string, Fault[], number, unknown, unknown]>([
      ['outlast a line that breaks for seconds', Array(5).fill(BROKEN), 6, 'done', null],
      ['outlast a silence', [BROKEN, SILENT], 3, 'done', null],
      ['end after twenty seconds of silence', [SILENT, SILENT], 2, undefined, [TRY_LATER, 45]],
      ['end as soon when the line breaks late', Array(3).fill(BREAKS_LATE), 2, undefined, null],
    ])('%s', async (_what, faults, count, data, message) => {
      const tries = planLine(...faults);
      const reply = await choose('today').catch(() => undefined);
      expect(tries).toHaveLength(count);
      expect([reply?.data, shown()]).toEqual([data, message]);
    });

    test('come before what she has chosen since about the same, so that this stands', async () => {
      const tries = planLine(SILENT);
      await Promise.all([choose('today'), choose('tomorrow'), choose('Monday', 'return 6')]);
      expect(tries).toEqual(['today', 'Monday', 'today', 'tomorrow']);
    });
  });
});

describe('the session', () => {
  const headersOfNextCall = async () => {
    await remote.answer({ path: '/thing', status: 200 });
    await get('thing');
    return (await remote.requests('/thing')).at(-1)?.headers;
  };

  test("the bare token goes along: the store's, else the device's, else none", async () => {
    expect(await headersOfNextCall()).not.toHaveProperty('authorization');

    const { token } = await remote.signIn();
    await setText(USER_TOKEN, 'on-the-device');
    expect(await headersOfNextCall()).toMatchObject({
      authorization: token,
      'x-app-name': 'PL',
      'x-app-version': '1.0.0',
      'x-app-version-cp': '1.0.0',
      'x-app-version-code': '1',
      'use-applinks-pl': 'true',
      'request-starttime': expect.stringMatching(/^\d{13}$/),
    });

    store.dispatch(resetRedux());
    expect(await headersOfNextCall()).toHaveProperty('authorization', 'on-the-device');
  });

  test('a 401 to a request without a token signs nobody out', async () => {
    await remote.fail('GET', '/thing', 401);
    await failureFrom(get('/thing'));
    expect(signedOut).not.toHaveBeenCalled();
  });

  test.each([200, 401, 404])(
    "a %i for a former leader's request fails silently",
    async (status) => {
      await remote.signIn();
      const nextToken = await remote.setLeader('9876543210');
      await remote.answer({ path: '/thing', status });
      const call = failureFrom(get('/thing'));
      store.dispatch(restoreToken({ token: nextToken }));

      expect(needsNoMessage(await call)).toBe(true);
      expect(shown()).toBeNull();
      expect(signedOut).not.toHaveBeenCalled();
    },
  );

  test('an address from a reply gets the token only on our own host', async () => {
    const { token } = await remote.signIn();
    const elsewhere = remote.origin.replace('localhost', '127.0.0.1');
    await remote.answer({ method: 'POST', path: '/act', status: 200, times: 2 });
    await remote.fail('POST', '/act', 401);

    await post('/act', NOTHING);
    await post(`${remote.origin}/api/act`, NOTHING);
    await failureFrom(post(`${elsewhere}/api/act`, NOTHING));

    const carried = (await remote.requests('/act')).map(({ headers }) => headers.authorization);
    expect(carried).toEqual([token, token, undefined]);
    expect(signedOut).not.toHaveBeenCalled();
  });

  test('a failure carries neither the token nor the address into a crash report', async () => {
    const { token } = await remote.signIn();
    const failure = await failureFrom(post('/customers/9876543210', NOTHING));
    expect(inspect(failure, { depth: null })).not.toContain(token);
    expect(String(failure)).not.toContain('9876543210');
  });

  test('an unreadable device gives web pages no token, and is reported', async () => {
    startCrashReports();
    expect(await getToken()).toEqual({ token: '' });
    jest.mocked(getItemAsync).mockRejectedValueOnce(new Error('locked'));
    expect(await getToken()).toBeUndefined();
    expect(outbox('crash')).toHaveLength(1);
  });
});

test('a body is sent as it was at the call, without the fields that have no value', async () => {
  await remote.answer({ method: 'POST', path: '/thing', status: 200 });
  const body = { otp: undefined, name: 'मीरा' };
  const call = post('/thing', { body, ...NOTHING });
  body.name = 'changed';
  await call;
  expect(await remote.bodies('/thing')).toEqual([{ name: 'मीरा' }]);
});

test('"Okay" hides a message, and so does its own timer, not that of an earlier one', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  await remote.answer({ path: '/thing', status: 404, times: 2 });
  await get('/thing');
  expect(store.getState().snackbar).toMatchObject({ actionText: 'Okay', autoHide: false });
  store.getState().snackbar.actionHandler?.();
  expect(shown()).toBeNull();

  jest.advanceTimersByTime(3000);
  await get('/thing');
  jest.advanceTimersByTime(999);
  expect(shown()).not.toBeNull();
  jest.advanceTimersByTime(1);
  expect(shown()).not.toBeNull();
  jest.advanceTimersByTime(4000);
  expect(shown()).toBeNull();
});

test('an upload goes as a multipart form, and may take longer than other calls', async () => {
  jest.replaceProperty(apiClient.defaults, 'timeout', 20);
  await remote.answer({ method: 'POST', path: '/photo', body: { url: 'there' }, delayMs: 100 });
  const form = new FormData();
  form.append('image', { uri: 'file:///a.jpg', name: 'a.jpg', type: 'image/jpeg' } as never);

  expect((await upload('/photo', form))?.data).toEqual({ url: 'there' });
  const [request] = await remote.requests('/photo');
  expect(request?.headers['content-type']).toMatch(/^multipart\/form-data; boundary=/);
});
