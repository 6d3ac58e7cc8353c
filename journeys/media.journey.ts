/*
 * Tests videos, pictures and embedded web pages, mostly on the kit's own screens. The tests on
 * frames look at what passes between a page and the app around it: messages, the leader's token,
 * and the right to use camera or location. Foreign pages are answered by routes within the
 * browser, so no real host is asked. The last tests build the outer page from the app's own
 * framing functions and load it without the app.
 */
import type { Locator, Page } from '@playwright/test';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { forwardMessagesOf, OUTER_ADDRESS, pageAround } from '../src/components/ui/frames/framing';
import { orLinkTo } from '../src/components/ui/frames/orLinkTo';
import { inHtml } from '../src/components/ui/frames/WebFrame.types';
import { expect, test } from './phone';

const KIT = 'pelorin-leader://Kit';
const as = leaderPhones.approved;

const button = (within: Page | Locator, name: string) =>
  within.getByRole('button', { name, exact: true });
const timeOf = (video: Locator) => video.evaluate((one: HTMLVideoElement) => one.currentTime);

async function swipe(page: Page, from: number, to: number, y: number) {
  await page.mouse.move(from, y);
  await page.mouse.down();
  // Several moves on the way make this a drag rather than one jump.
  await page.mouse.move(to, y, { steps: 5 });
  await page.mouse.up();
}

test('a video can be sought, plays to its end and offers the way out', async ({ page, open }) => {
  await open({ link: KIT });
  await page.getByRole('tab', { name: 'Videos' }).click();
  const inline = page.locator('video').first();
  // Nothing has been pressed yet, so the video must have started by itself.
  await expect.poll(() => timeOf(inline)).toBeGreaterThan(0);
  await button(page, 'वीडियो के बटन').click();
  await page.getByRole('slider').click({ position: { x: 280, y: 20 } });
  // Five seconds of waiting can't carry a video past 18 seconds at normal speed, so only the seek
  // can do it.
  await expect.poll(() => timeOf(inline), { timeout: 5000 }).toBeGreaterThan(18);

  await button(page, 'Open the video').click();
  const videoWindow = page.getByRole('dialog');
  await expect(videoWindow.locator('video')).toBeVisible();
  await expect(button(videoWindow, 'Close')).toHaveCount(0);
  // The button is missing at first, and this click waits for it to appear. It is offered once the
  // video has played.
  await button(videoWindow, 'Close').click();
  await expect(videoWindow).toHaveCount(0);
});

test('pictures are swiped in the viewer, which deletes the one on view', async ({ page, open }) => {
  await open({ as, link: KIT });
  await page.getByRole('tab', { name: 'Pictures' }).click();
  await button(page, 'Open the viewer').click();
  // Hovering waits until picture 2 has come to rest, so the swipe doesn't start during the
  // opening.
  await button(page, '3 में से फ़ोटो 2').hover();

  await swipe(page, 250, 180, 250);
  await expect(button(page, '3 में से फ़ोटो 3')).toBeInViewport({ ratio: 0.99 });
  await button(page, 'फ़ोटो हटाएँ').click();
  await expect(page.getByText('Deleted picture 3')).toBeVisible();
  await expect(button(page, 'फ़ोटो हटाएँ')).toHaveCount(0);
});

test('a frame hears its own page alone, and knows a missing one', async ({ page, open }) => {
  await open({ link: KIT });
  await page.getByRole('tab', { name: 'Pages' }).click();
  // This message comes from the app's own window and not from a frame, so the frames must pass
  // over it.
  await page.evaluate(() => postMessage('from another window', '*'));
  await button(
    page.getByTitle('Without scripts').contentFrame().locator('body'),
    'अच्छी लगी',
  ).click();
  await expect(page.getByText('The missing page reported its failure')).toBeVisible();
  // Checked after the missing page has reported, which gives the stray message time to do harm.
  // The press in the page without scripts must have sent nothing either.
  await expect(page.getByText('No message yet')).toBeVisible();

  const card = page.getByTitle('With scripts').contentFrame().locator('body');
  await button(card, 'अच्छी लगी').click();
  await expect(page.getByText('Tip Liked')).toBeVisible();
  // Run inside the frame, where parent is the window that embeds it. An object arrives as JSON
  // text.
  await card.evaluate(() => parent.postMessage({ to: 'parent' }, '*'));
  await expect(page.getByText('{"to":"parent"}')).toBeVisible();
});

test('a web page gets the token on our own host and nowhere else', async ({
  page,
  service,
  open,
}) => {
  // URLSearchParams encodes the inner address, so its own signs can't be mistaken for parts of the
  // link.
  const linkTo = (url: string) =>
    `pelorin-leader://pz/WebView?${new URLSearchParams({ url, useToken: 'true', showHeader: 'true', title: 'मेरा खाता' })}`;
  const shownPage = page.getByTitle('मेरा खाता').contentFrame();

  await open({ as, record: { name: 'कमला' }, link: linkTo(`${service.origin}/pages/account`) });
  // The page can greet by name only if it knows who is asking.
  await expect(shownPage.getByText('नमस्ते, कमला')).toBeVisible();

  const asked: string[] = [];
  await page.context().route('https://other.example/**', (route) => {
    const address = route.request().url();
    asked.push(address);
    // With this header the browser refuses to show the page in a frame, so the link to open it by
    // itself is needed.
    const headers = address.endsWith('/unframed') ? { 'X-Frame-Options': 'DENY' } : undefined;
    return route.fulfill({ contentType: 'text/html', body: 'An offer', headers });
  });
  await open({ link: linkTo('https://other.example/offer') });
  const foreignPage = () => page.frame({ url: 'https://other.example/offer' });
  await expect.poll(() => foreignPage()?.innerText('body')).toBe('An offer');
  // The whole address is compared, so a token added to it would show.
  expect(asked).toEqual(['https://other.example/offer']);

  await open({ link: linkTo('https://other.example/unframed') });
  // Awaited only after the click, but set up before it, or the window could open unnoticed.
  const opened = page.waitForEvent('popup');
  await shownPage.getByRole('link', { name: 'other.example' }).click();
  await expect((await opened).getByText('An offer')).toBeVisible();
});

const FOREIGN = 'https://other.example/';

// In the browser case the stranger's page lies one frame deeper, within a srcdoc, so its message
// needs forwarding to reach the outer page. inHtml lets the inner markup stand within the
// attribute.
for (const [place, outerPage] of [
  ['on the phone', pageAround(FOREIGN, true)],
  [
    'in a browser',
    `<iframe srcdoc="${inHtml(orLinkTo(FOREIGN))}"></iframe><script>${forwardMessagesOf('frames[0]')}</script>`,
  ],
] as const) {
  test(`${place} a stranger's page may ask for no camera or location, and is heard`, async ({
    page,
  }) => {
    // Kept as text because it runs in two places: in the framed page's script and, further down,
    // in the page opened by itself.
    const RIGHTS = `['camera', 'geolocation'].map((name) => document.featurePolicy.allowsFeature(name))`;
    const serve = (address: string, body: string) =>
      page.route(address, (route) => route.fulfill({ contentType: 'text/html', body }));
    await serve(FOREIGN, `<script>parent.postMessage(${RIGHTS}, '*')</script>`);
    await serve(OUTER_ADDRESS, outerPage);

    const heard: string[] = [];
    await page.exposeFunction('hear', (text: string) => heard.push(text));
    // A page in React Native's web view speaks to the app through this object. Here its messages
    // end up in heard, and the exact list also rules out one that is passed on twice.
    await page.addInitScript('ReactNativeWebView = { postMessage: hear }');
    await page.goto(OUTER_ADDRESS);
    await expect.poll(() => heard).toEqual(['[false,false]']);

    // The counterpart: opened by itself, the same page has both rights, so it was the framing that
    // took them away.
    await page.goto(FOREIGN);
    expect(await page.evaluate(RIGHTS), 'by itself it may').toEqual([true, true]);
  });
}
