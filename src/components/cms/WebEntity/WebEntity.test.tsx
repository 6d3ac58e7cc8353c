/*
 * Drives a web entity through its WebView and checks the address it opens, the room it takes after
 * a refusal or an error, and the page messages it obeys. `show` renders the entity from a raw
 * settings string, and `page` finds the WebView on which a test then fires events. Results are
 * read from the WebView's props, the event outbox, the current route and the mocked click tracker.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { WebView } from 'react-native-webview';

import * as session from '@/api/session';

import { outbox } from '../../../../testing/outbox';
import { renderEntity, withWidgets } from '../../../../testing/pages';
import { shownRoute } from '../../../../testing/screen';
import { settle } from '../../../../testing/store';

jest.mock('@/api/hosts', () => ({
  isServiceHost: (address: string) => address.startsWith('https://own.example/'),
  isOwnPage: (address: string) => address.startsWith('https://own.example/'),
}));
withWidgets();

const OWN = 'https://own.example/tip';
const link = { link: 'pelorin-leader://open?app_screen=Search', link_type: 'INTERNAL' };
const trackEvent = jest.fn();
const entity = { type: 'WEB_ENTITY', cms_item_id: 8, title_ref: 'Tip', image_dimension_height: 90 };
const CLICK = ['Web entity clicked', { cms_item_id: 8, cms_title: 'Tip' }];

const show = (image_link: string) => renderEntity({ ...entity, ...link, image_link, trackEvent });
const page = () => screen.UNSAFE_getByType(WebView);

// The mock is shared by all the rows, and its calls are compared as a whole list.
beforeEach(() => trackEvent.mockClear());

// Only the exact text `true` adds the token, and a "#" part is dropped first. In the last row the
// later `url` wins, its value ends at the next "=", and `b=2` is a setting of its own, which
// leaves `?a`.
test.each([
  [`url=${OWN}&useToken=true`, `${OWN}?token=a%26b`],
  [`url=${OWN}&useToken=yes`, OWN],
  [`url=${OWN}#part&useToken=true`, `${OWN}?token=a%26b`],
  [`url=first&url=${OWN}?a=1&b=2`, `${OWN}?a`],
])('%s opens %s', async (settings, uri) => {
  jest.spyOn(session, 'getToken').mockResolvedValue({ token: 'a&b' });
  await show(settings);
  // Lets the token arrive, since the address changes once it is known.
  await act(async () => {});
  expect(page().props.source).toEqual({ uri });
});

// The quote right after the address in the expected iframe shows that a stranger gets no token,
// although `useToken` is true.
test.each([
  [{}, true],
  [{ 'X-Frame-Options': 'DENY' }, false],
])("a stranger's page with %j has room: %s", async (headers, hasRoom) => {
  const reply = { ok: true, headers: new Headers(headers) };
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(reply as Response);
  await show('url=https://other.example/&useToken=true');
  await act(settle);
  expect(screen.queryAllByTestId('web-entity-8')).toHaveLength(hasRoom ? 1 : 0);
  if (hasRoom) expect(page().props.source.html).toContain('<iframe src="https://other.example/"');
});

test.each([{ token: 'abc' }, undefined])(
  'an error counts only once the token is %j',
  async (stored) => {
    // The token is held back so that the first error comes before it and must be ignored. Without
    // a stored token the address reads `token=null` both before and after, yet the second error
    // must still count.
    let finishReading = () => {};
    jest
      .spyOn(session, 'getToken')
      .mockReturnValue(new Promise((resolve) => (finishReading = () => resolve(stored))));
    await show(`url=${OWN}&useToken=true`);
    fireEvent(page(), 'httpError');
    await act(async () => finishReading());
    expect(page().props.source.uri).toBe(`${OWN}?token=${stored?.token ?? 'null'}`);
    fireEvent(page(), 'httpError');
    expect(screen.queryByTestId('web-entity-8')).toBeNull();
  },
);

const go = { type: 'navigation', payload: link };
const liked = { type: 'event', payload: { eventName: 'Liked', eventData: { tip: 1 } } };
const LIKED = { name: 'Liked', payload: { tip: 1 } };

// Each row gives the message, the events sent, the route reached and the clicks reported. A pair
// works in either order and reports no click, as its event stands in for it. A lone message inside
// a list is ignored.
test.each<[unknown, object[], string, unknown[]]>([
  [liked, [LIKED], 'Home', []],
  [{ type: ' event ', payload: {} }, [{ name: '', payload: {} }], 'Home', []],
  [go, [], 'Search', [CLICK]],
  [[go, liked], [LIKED], 'Search', []],
  [[liked, go], [LIKED], 'Search', []],
  ...[[go, go], [go], [go, null], null, 7, { type: 'other' }, '{broken'].map(
    (ignored): [unknown, object[], string, unknown[]] => [ignored, [], 'Home', []],
  ),
])('the message %j', async (message, events, route, clicks) => {
  await show(`url=${OWN}`);
  // Strings go in as they are, so `{broken` reaches the parser as invalid JSON.
  const data = typeof message === 'string' ? message : JSON.stringify(message);
  await act(async () => fireEvent(page(), 'message', { nativeEvent: { data } }));
  expect(outbox('event')).toEqual(events);
  expect(shownRoute().name).toBe(route);
  expect(trackEvent.mock.calls).toEqual(clicks);
});

test('a page that takes no taps runs no scripts, and its box leads to the entity’s link', async () => {
  await show(`url=${OWN}&allowClick=false`);
  expect(page().props.javaScriptEnabled).toBe(false);
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Tip' })));
  expect(shownRoute().name).toBe('Search');
  expect(trackEvent.mock.calls).toEqual([CLICK]);
});
