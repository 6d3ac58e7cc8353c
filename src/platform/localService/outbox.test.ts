/*
 * Checks that rows queue behind a running request, survive its failure, and turn into JSON despite
 * loops and errors.
 */
import { settle } from '../../../testing/store';
import { recordInOutbox } from './outbox';

test('rows wait behind one request and arrive in order, whatever they hold', async () => {
  let failFirst = () => {};
  const readReply = jest.fn(async () => '');
  // The first call hangs until `failFirst` rejects it; later calls get the reply.
  const post = jest
    .spyOn(globalThis, 'fetch')
    .mockResolvedValue({ text: readReply } as unknown as Response)
    .mockReturnValueOnce(new Promise((_resolve, reject) => (failFirst = reject)));
  const item = { id: 1 };
  // The same item twice side by side is no loop and must be written out both times; only `self`
  // points back to a parent.
  const loop: Record<string, unknown> = { twice: [item, item] };
  loop.self = loop;
  const error = Object.assign(new Error('refused'), { toJSON: () => ({ token: 'secret' }) });

  recordInOutbox('event', { name: 'first' });
  await settle();
  recordInOutbox('event', { loop });
  recordInOutbox('crash', { error });
  await settle();
  expect(post).toHaveBeenCalledTimes(1);

  failFirst();
  await settle();
  expect(JSON.parse(String(post.mock.lastCall?.[1]?.body))).toEqual([
    { kind: 'event', loop: { twice: [item, item], self: '[circular]' } },
    { kind: 'crash', error: { name: 'Error', message: 'refused' } },
  ]);
  // The failed request had no reply to read.
  expect(readReply).toHaveBeenCalledTimes(1);
});
