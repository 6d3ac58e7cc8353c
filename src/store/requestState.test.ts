/*
 * Pins down which keys a created action carries, and what a new request state takes over from the
 * one before it.
 */
import { actionCreator, apiFetchedState } from './requestState';

const create = actionCreator('LOAD');

// `toStrictEqual` tells an absent key from an undefined one, so `create(null)` must leave
// `payload` out altogether.
test.each([
  [create(), { type: 'LOAD', payload: {} }],
  [create(null), { type: 'LOAD' }],
  [create({ id: 1 }, null), { type: 'LOAD', payload: { id: 1 } }],
  [create({ id: 1 }, 'a'), { type: 'LOAD', payload: { id: 1 }, path: 'a' }],
])('a creator builds %j', (action, expected) => {
  expect(action).toStrictEqual(expected);
});

const idle = { pending: false, error: false, success: false };

// In the second row the old `success: true` is lost although the patch does not mention it.
test.each([
  [{ pending: true }, { success: true, fetched: true }, { ...idle, pending: true, fetched: true }],
  [{ fetched: true }, { success: true, fetched: false }, { ...idle, fetched: true }],
  [{ error: true }, { pending: true, fetched: false }, { ...idle, error: true, fetched: false }],
])('%j over %j keeps nothing but `fetched`', (patch, previous, expected) => {
  expect(apiFetchedState(patch, previous)).toEqual(expected);
});
