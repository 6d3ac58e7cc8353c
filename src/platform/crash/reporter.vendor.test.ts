/*
 * Runs the real Bugsnag client with its delivery replaced, and reads the finished report texts to
 * see what would leave the phone.
 */
import { waitFor } from '@testing-library/react-native';

import { crashReporter } from './reporter.vendor';

jest.mock('expo-constants', () => ({
  __esModule: true,
  default: { expoConfig: { extra: { bugsnag: { apiKey: '0'.repeat(32) } } } },
}));
jest.mock('expo-application', () => ({}));
jest.mock('@bugsnag/plugin-expo-device', () => ({ load: () => {} }));

// The library itself runs; only its way to the network is ours.
const mockSent: string[] = [];
// Builds the text with the client's own redacted keys, so the test sees it after redaction. Jest
// lets this factory use mockSent only because the name begins with "mock".
jest.mock('@bugsnag/delivery-expo', () => (client: { _config: { redactedKeys: unknown } }) => ({
  sendSession: () => {},
  sendEvent(report: object, done: () => void) {
    const { event } = require('@bugsnag/core/lib/json-payload');
    mockSent.push(event(report, client._config.redactedKeys));
    done();
  },
}));

const request = {
  message: 'Refused',
  config: { url: '/pages?t=SECRET', headers: { a: 'SECRET' } },
};
/**
 * Calls the global handler as React Native does for a fatal error.
 */
const crash = (thrown: unknown) => ErrorUtils.getGlobalHandler()(thrown, true);

beforeAll(() => {
  jest.spyOn(console, 'debug').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  // Set before the start, so that the handler the library finds and passes errors on to does
  // nothing.
  ErrorUtils.setGlobalHandler(() => {});
  crashReporter.start({
    codeBundleId: '1.0.0',
    onError: (event) => ({
      ...event,
      errors: event.errors?.map((error) => ({
        ...error,
        errorMessage: `(v1) ${error.errorMessage}`,
      })),
    }),
  });
});

test.each([
  ['a caught record', () => crashReporter.notify(request)],
  ['an uncaught record', () => crash(request)],
  ['an error caused by a record', () => crash(new Error('Failed', { cause: request }))],
])('%s is reported once, rewritten, and without the session token', async (_what, fail) => {
  // The client is started once for all cases, so what an earlier case sent must go first.
  mockSent.length = 0;
  crashReporter.leaveBreadcrumb('Signed in', { userToken: 'SECRET' });
  fail();

  await waitFor(() => expect(mockSent).toHaveLength(1));
  // The prefix shows that onError ran. The secret sits in the request's address and headers and in
  // the breadcrumb, so each of them is covered.
  expect(mockSent[0]).toContain('(v1) ');
  expect(mockSent[0]).not.toContain('SECRET');
});
