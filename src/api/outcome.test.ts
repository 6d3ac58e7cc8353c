/*
 * Pins how a reply is sorted into accepted, needing a code or refused, and what `bodyOf` then
 * returns or throws.
 */
import { failureStatus, needsNoMessage } from './failure';
import { bodyOf, outcomeOf } from './outcome';

const error = 'OTP_VERIFICATION_FAILED';

// A code length of 0 falls back to 4 and a missing text becomes empty. A 412 with another error,
// or with no body, is a plain refusal.
test.each([
  [
    { status: 201, data: '' },
    { kind: 'accepted', body: '' },
  ],
  [
    { status: 412, data: { error, otpLength: 6, otpText: 'कोड पूछें' } },
    { kind: 'needsCode', otpLength: 6, otpText: 'कोड पूछें' },
  ],
  [
    { status: 412, data: { error, otpLength: 0 } },
    { kind: 'needsCode', otpLength: 4, otpText: '' },
  ],
  [{ status: 412, data: { error: 'OTHER' } }, { kind: 'refused' }],
  [{ status: 412, data: null }, { kind: 'refused' }],
  [undefined, { kind: 'refused' }],
])('%j comes to %j', (reply, outcome) => {
  expect(outcomeOf<unknown>(reply)).toEqual(outcome);
});

test('only an accepted call has a body', async () => {
  const failureOf = (reply?: { status: number; data: unknown }) =>
    Promise.resolve(reply)
      .then(bodyOf)
      .catch((failure: unknown) => failure);

  // An empty list is still a body; only the status decides.
  expect(bodyOf({ status: 200, data: [] })).toEqual([]);
  expect(needsNoMessage(await failureOf(undefined))).toBe(true);
  expect(failureStatus(await failureOf({ status: 412, data: { error } }))).toBe(412);
});
