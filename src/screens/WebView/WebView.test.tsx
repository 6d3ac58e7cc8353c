/*
 * Tests the screen from its route parameters to the address that the native web view receives.
 * fetch is replaced, so the reply's headers alone decide whether a page may stand in a frame.
 * openedAddress does the common work: it renders, lets the loads finish and reads the address
 * back.
 */
import { act, screen } from '@testing-library/react-native';
import { WebView } from 'react-native-webview';

import { TestIds } from '@/components/ui/TestIds';
import { links } from '@/platform/links';
import { staticPageBaseURL } from '@/platform/settings';
import { setText, USER_TOKEN } from '@/platform/storage';

import { renderScreen, shownRoute } from '../../../testing/screen';
import { settle } from '../../../testing/store';

const OWN = `${staticPageBaseURL}/account`;

function answerWith(headers: Record<string, string>) {
  const reply = { ok: true, headers: new Headers(headers) };
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(reply as Response);
}

/** The page's address, also that of a stranger's page, which stands in a frame. */
async function openedAddress(params: Record<string, string>) {
  await renderScreen('WebView', { params });
  await act(settle);
  // With no web view on screen both are undefined. The search then runs on the text "undefined",
  // finds no frame and gives undefined, which is what the tests for an unopened page expect.
  const { uri, html } = screen.UNSAFE_queryByType(WebView)?.props.source ?? {};
  return uri ?? /<iframe src="(.*?)"/.exec(html)?.[1];
}

// Without headers nothing forbids a frame. A test that needs another reply calls answerWith again
// before it renders.
beforeEach(() => answerWith({}));

// The rows give the url parameter, useToken and the address expected. "%2541" must end as "%41",
// which shows that it is decoded once and not twice, and "50%" can't be decoded and stays.
test.each([
  [OWN, 'true', `${OWN}/?app=pl&token=secret`],
  [encodeURIComponent(`${OWN}?q=a+b`), 'true', `${OWN}?q=a+b/?app=pl&token=secret`],
  // A redirect to another host would keep what follows a "#".
  [`${OWN}#part`, 'true', `${OWN}/?app=pl&token=secret`],
  [OWN, 'TRUE', OWN],
  ['https://other.example/page', 'true', 'https://other.example/page'],
  [
    `https://${new URL(OWN).host}@other.example`,
    'true',
    `https://${new URL(OWN).host}@other.example`,
  ],
  ['https://other.example/%2541', 'false', 'https://other.example/%41'],
  ['https://other.example/50%', 'false', 'https://other.example/50%'],
  ['javascript:alert(1)', 'false', undefined],
  ['file:///data/secrets', 'false', undefined],
])('%s with useToken "%s" opens %s', async (url, useToken, address) => {
  await setText(USER_TOKEN, 'secret');
  expect(await openedAddress({ url, useToken })).toBe(address);
});

test("a page that forbids frames opens in the phone's browser, and the leader is back", async () => {
  const openURL = jest.spyOn(links, 'openURL').mockResolvedValue();
  answerWith({ 'X-Frame-Options': 'DENY' });
  await openedAddress({ url: 'https://other.example/page' });
  expect(openURL.mock.calls).toEqual([['https://other.example/page']]);
  expect(shownRoute().name).toBe('Home');
});

test('a signed-in page is not opened without a token', async () => {
  // This test stores no token, so WebPage stops at its spinner.
  expect(await openedAddress({ url: OWN, useToken: 'true' })).toBeUndefined();
  expect(screen.getByRole('progressbar')).toBeTruthy();
});

test.each([
  ['Return+and%20Refund', 'Return and Refund'],
  ['50%+off', '50% off'],
])('the title %s reads "%s", also without a page', async (title, shown) => {
  await openedAddress({ title, showHeader: 'true' });
  expect(screen.getByText(shown)).toBeTruthy();
});

test('only the exact text "true" shows the header', async () => {
  await openedAddress({ url: OWN, title: 'Account', showHeader: 'TRUE' });
  // The id belongs to the header alone, not to the whole screen.
  expect(screen.queryByTestId(TestIds.webview_container)).toBeNull();
});
