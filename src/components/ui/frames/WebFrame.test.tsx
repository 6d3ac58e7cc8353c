/*
 * Checks how `WebFrame` shows a page: our own address straight in the web view, a foreign one in
 * an iframe within HTML. `fetch` and `links.openURL` are replaced, and the tests call the web
 * view's props by hand, as the native side would. `show` also waits for pending work, since a
 * foreign page has no web view until its headers are answered.
 */
import { act, render, screen } from '@testing-library/react-native';
import { WebView } from 'react-native-webview';

import { links } from '@/platform/links';
import { publicSiteBaseURL } from '@/platform/settings';

import { settle } from '../../../../testing/store';
import { PicturesWait } from '../pictures/picturesWait';
import { WebFrame } from './WebFrame';

const OWN = `${publicSiteBaseURL}/about`;
const FOREIGN = 'https://other.example/offer';

const onUnframed = jest.fn();
const onError = jest.fn();
/**
 * Looks the props up anew at each call, since a render may replace them; it throws unless there is
 * exactly one web view.
 */
const view = () => screen.UNSAFE_getByType(WebView).props;

function answerWith(headers: Record<string, string>, ok = true) {
  const reply = { ok, headers: new Headers(headers) };
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(reply as Response);
}

const frameOf = (url: string) => (
  <WebFrame url={url} onUnframed={onUnframed} onError={onError} onMessage={() => {}} />
);

async function show(url: string) {
  render(frameOf(url));
  await act(settle);
}

// By default the reply is fine and has no headers, which forbids nothing; a test that needs
// another answer calls `answerWith` again before `show`.
beforeEach(() => {
  jest.spyOn(links, 'openURL').mockResolvedValue();
  answerWith({});
});

test("a stranger's page stands in a frame that passes no rights on, and can't break out", async () => {
  // The address holds a quote, a tag and a bare `&lt`, each of which could change the meaning of
  // the `src` attribute. The `&` must come out as `&amp;`, or `&lt` would be read back as `<`.
  await show(`${FOREIGN}?a="><script>&lt=1`);
  const { uri, html } = view().source;
  expect(uri).toBeUndefined();
  expect(html).toContain(`src="${FOREIGN}?a=&quot;>&lt;script>&amp;lt=1" sandbox="`);
  expect(html).not.toMatch(/ allow=|allow-top/);
});

test("a stranger's page is not loaded twice: it is asked for its headers only", async () => {
  await show(FOREIGN);
  // The signal handed to `fetch` is aborted by now, so the body isn't fetched to its end.
  expect(jest.mocked(fetch).mock.lastCall?.[1]?.signal?.aborted).toBe(true);
});

test('in a row that is far, a page waits until it comes near, and then stays', async () => {
  const row = (isFar: boolean) => <PicturesWait value={isFar}>{frameOf(OWN)}</PicturesWait>;
  const pages = () => screen.UNSAFE_queryAllByType(WebView).length;
  render(row(true));
  expect(pages()).toBe(0);
  screen.rerender(row(false));
  // Far again after having been near: the page must stay mounted.
  screen.rerender(row(true));
  expect(pages()).toBe(1);
});

// A `frame-ancestors` rule outranks `X-Frame-Options`, so `*` beats DENY in the third row. A
// policy without that rule says nothing on framing. A PDF and an attachment are refused for what
// they are, whatever the framing headers say.
test.each([
  [{ 'X-Frame-Options': 'SAMEORIGIN' }, true],
  [{ 'Content-Security-Policy': "default-src *; frame-ancestors 'self'" }, true],
  [{ 'Content-Security-Policy': 'frame-ancestors *', 'X-Frame-Options': 'DENY' }, false],
  [{ 'Content-Security-Policy': "default-src 'self'" }, false],
  [{ 'Content-Type': 'application/pdf' }, true],
  [{ 'Content-Type': 'text/html', 'Content-Disposition': 'attachment; filename=a.html' }, true],
  [{ 'Content-Type': 'text/html; charset=utf-8' }, false],
])('%j has no place in a frame: %s', async (headers, isForbidden) => {
  answerWith(headers);
  await show(FOREIGN);
  expect(onUnframed.mock.calls).toEqual(isForbidden ? [[FOREIGN]] : []);
  expect(screen.UNSAFE_queryAllByType(WebView)).toHaveLength(isForbidden ? 0 : 1);
});

test('a foreign page that is not there counts as failed', async () => {
  answerWith({}, false);
  await show(FOREIGN);
  expect(onError).toHaveBeenCalledTimes(1);
});

test("our page's links lead on in place, a stranger's in the phone's browser", async () => {
  await show(OWN);
  expect(view().source).toEqual({ uri: OWN });
  // Marks our page as opened. Before that, a foreign address counts as a redirect and would be
  // framed instead of going to the phone's browser.
  act(() => void view().onLoadStart({ nativeEvent: { url: OWN } }));

  // true lets the web view follow the link itself; false stops it, and the address is opened
  // outside.
  expect(view().onShouldStartLoadWithRequest({ url: `${OWN}/more` })).toBe(true);
  expect(view().onShouldStartLoadWithRequest({ url: FOREIGN })).toBe(false);
  view().onOpenWindow({ nativeEvent: { targetUrl: `${FOREIGN}/new` } });
  expect(jest.mocked(links.openURL).mock.calls).toEqual([[FOREIGN], [`${FOREIGN}/new`]]);
});

test.each([
  ['that ours redirects to', () => view().onShouldStartLoadWithRequest({ url: FOREIGN })],
  ['that slipped in', () => view().onLoadStart({ nativeEvent: { url: FOREIGN } })],
])("a stranger's page %s is put into a frame", async (_how, arrive) => {
  // Another page of ours has been opened here before `OWN` takes its place. If that mark outlived
  // the change of address, the redirect would be taken for a tapped link and go to the browser,
  // which the last line rules out.
  await show(`${OWN}/former`);
  act(() => void view().onLoadStart({ nativeEvent: { url: `${OWN}/former` } }));
  screen.rerender(frameOf(OWN));
  await act(async () => void arrive());
  await act(settle);
  expect(view().source.html).toContain(`<iframe src="${FOREIGN}"`);
  expect(links.openURL).not.toHaveBeenCalled();
});
