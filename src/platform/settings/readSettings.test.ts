/*
 * Checks that malformed, missing or half-given settings are refused with a fitting message, and
 * that a local build gets by on its defaults.
 */
import { readSettings } from './readSettings';

// The message need only contain the given part. Rows without APP_ENV count as local, so they fail
// by form or by combination; only the production row fails because a required setting is absent.
test.each([
  [{ BASE_URL: 'api.pelorin.example' }, 'BASE_URL must be an https address'],
  [{ BASE_URL: 'http://api.pelorin.example' }, 'BASE_URL must be an https address'],
  [{ BASE_URL: 'http://localhost.evil.example' }, 'BASE_URL must be an https address'],
  [{ APPLINK_PREFIX: 'https://link.pelorin.example' }, 'APPLINK_PREFIX must be'],
  [{ VERSION_CODE: '1.5' }, 'VERSION_CODE must be a whole number'],
  [{ UPDATES_URL: 'https://updates.example' }, 'UPDATES_CERTIFICATE_FILE is missing'],
  [{ APP_ENV: 'production' }, 'BASE_URL is missing'],
])('%j is refused', (environment, line) => {
  expect(() => readSettings(environment)).toThrow(line);
});

test('a local build needs no setting, and a given one wins', () => {
  expect(readSettings({}).BASE_URL).toBe('/api');
  expect(readSettings({ BASE_URL: 'https://api.example/v1' }).BASE_URL).toBe(
    'https://api.example/v1',
  );
});
