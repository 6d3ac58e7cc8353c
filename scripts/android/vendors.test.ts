/*
 * Checks which vendors an environment links, what a bad one throws, and how runtime versions
 * differ.
 */
import { demandRealBuild } from './realBuild';
import { linkedVendors, runtimeVersionOf } from './vendors';

const APP_ENV = 'production';

test.each([
  [{ ENGAGEMENT_ACCOUNT_ID: 'a' }, 'ENGAGEMENT_TOKEN is missing: ENGAGEMENT_ACCOUNT_ID needs it.'],
  [{ ADVERTISING_CLIENT_TOKEN: 'a' }, 'ADVERTISING_APP_ID is missing'],
  [{ ENABLE_ANALYTICS: 'true' }, 'PUSH_SERVICE_FILE is missing'],
  [{ PAYMENT_CLIENT_ID: "a'; exec" }, /^PAYMENT_CLIENT_ID must match [^']+$/],
])('a half-given or malformed setting is one line: %j', (given, line) => {
  // A string has to occur somewhere in the message. The pattern allows no apostrophe after the
  // name, which proves that the given value isn't repeated.
  expect(() => linkedVendors({ APP_ENV, ...given })).toThrow(line);
});

test('a local build keeps its stand-ins, whatever keys are around', () => {
  expect(linkedVendors({ PAYMENT_CLIENT_ID: 'a' })).toEqual([]);
});

test('an update made with other libraries, or without the environment, fits no build in the store', () => {
  const payments = linkedVendors({ APP_ENV, PAYMENT_CLIENT_ID: 'a' });
  const versions = [
    runtimeVersionOf('1.0.0', APP_ENV, payments),
    runtimeVersionOf('1.0.0', APP_ENV, []),
    runtimeVersionOf('1.0.0', 'local', []),
  ];
  // The three are 1.0.0-production-payments, 1.0.0-production and 1.0.0-local; a set would merge
  // equal ones.
  expect(new Set(versions).size).toBe(3);
});

test.each([{}, { APP_ENV: '' }, { APP_ENV: 'local' }])('nothing is published with %j', (given) => {
  expect(() => demandRealBuild(given, [])).toThrow('APP_ENV must name a real environment');
});
