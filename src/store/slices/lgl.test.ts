/*
 * Checks that the message is read from deep inside a failure, and is undefined where a step is
 * missing.
 */
import { stateAfter } from '../../../testing/state';
import { getLGLFail } from './lgl';

test.each([
  [{ response: { data: { error: 'Not for you yet' } } }, 'Not for you yet'],
  [{ response: {} }, undefined],
  [undefined, undefined],
])('the failure %j empties the ladder', (failure, error) => {
  expect(stateAfter(getLGLFail(failure)).lgl).toEqual({ data: {}, error });
});
