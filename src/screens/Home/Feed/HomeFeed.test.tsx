import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { CmsChild } from '@/api/records/entity';
import { appReview } from '@/platform/appReview';
import { deviceInfo } from '@/platform/deviceInfo';
import { permissions } from '@/platform/permissions';
import { getText, setText } from '@/platform/storage';
import { setSelectedContact } from '@/store/slices/customer';
import { fetchedDelayedData } from '@/store/slices/delayedDataReducer';
import { setNudge } from '@/store/slices/nudge';

import { eventNames, withHome } from '../../../../testing/home';
import { outbox } from '../../../../testing/outbox';
import { reachListEnd } from '../../../../testing/pages';
import { shownRoute } from '../../../../testing/screen';
import { lastVideo } from '../../../../testing/video';

const { remote, openHome, quiet } = withHome();

beforeEach(() => answer('/leader/banners', { data: [] }));

const PAGES = '/cms/home-page-2';
const DELAYED = '/leader/delayed-setup-3';

const banner = (cms_item_id: number): CmsChild => ({
  cms_item_id,
  type: 'BANNER',
  data: {
    sub_type: 'full_background',
    pl_title: `Offer ${cms_item_id}`,
    link: 'https://offers.example',
    link_type: 'EXTERNAL',
    image_link: 'https://pictures.example/offer.png',
  },
});
const answer = (path: string, body: object) => remote.answer({ method: 'GET', path, body });
const askedOffsets = async () => (await remote.requests(PAGES)).map(({ query }) => query.offset);

describe('paging', () => {
  test('the offset counts nulls but not the video; a repeated entity shows twice', async () => {
    await setText('startSession', 'true');
    await answer(PAGES, { list_items: [null, banner(1)] });
    await openHome({
      homePage: { list_items: [banner(1), null, banner(2)] },
      appSettings: { OB_VIDEO_URL: 'https://videos.example/first-steps.mp4' },
    });
    for (let times = 0; times < 3; times++) {
      await reachListEnd();
      await quiet();
    }

    expect(await askedOffsets()).toEqual(['3', '5']);
    await waitFor(() => expect(screen.getAllByLabelText('Offer 1')).toHaveLength(2));
    expect(outbox('crash')).toEqual([]);

    const video = lastVideo();
    expect(video.player.playing).toBe(true);
    video.load(20);
    video.end();
    expect(await getText('times_onboarding_video_shown')).toBe('10000');
  });

  test('without a first page the feed asks from 0, and again after a failure', async () => {
    await remote.fail('GET', PAGES, 404);
    await answer(PAGES, { list_items: [banner(7)] });
    await openHome({ homePage: {} });
    fireEvent.press(screen.getByText('Try again'));
    expect(await screen.findByLabelText('Offer 7')).toBeOnTheScreen();
    await quiet();
    expect((await askedOffsets()).slice(0, 2)).toEqual(['0', '0']);
  });
});

describe('the header', () => {
  const scrollTo = (y: number) =>
    fireEvent.scroll(screen.getByTestId('home-feed'), {
      nativeEvent: {
        contentOffset: { x: 0, y },
        contentSize: { width: 360, height: 2000 },
        layoutMeasurement: { width: 360, height: 900 },
      },
    });

  test('shows the shop beyond 277, and keeps its form at exactly 277', async () => {
    await openHome();
    const showsShop = [277, 300, 277, 276].map((y) => {
      scrollTo(y);
      return screen.queryByText("Sunita's") !== null;
    });
    await quiet();
    expect(showsShop).toEqual([false, true, true, false]);
  });

  test.each([
    [0, [{ name: 'Product Search Icon', payload: { previous_screen: 'Home' } }]],
    [300, []],
  ])('at %d its search box opens the search and reports %j', async (y, events) => {
    await openHome();
    scrollTo(y);
    const before = outbox('event').length;
    fireEvent.press(screen.getByText('Search Products and Brands'));
    await quiet();
    expect(shownRoute().name).toBe('Search');
    expect(outbox('event').slice(before)).toMatchObject(events);
  });
});

describe('the delayed data', () => {
  const nudge = { text: 'Complete your address', ctaText: 'Go', navigateTo: 'TLAddress' };

  test('reports the page as loaded, starts a due rating and asks for a review', async () => {
    jest.replaceProperty(deviceInfo, 'isEmulator', false);
    jest.spyOn(appReview, 'isAvailable').mockResolvedValue(true);
    const request = jest.spyOn(appReview, 'request').mockResolvedValue();
    await answer(DELAYED, { checkOrderRating: true, inAppRating: { show_app_rating_modal: true } });
    await openHome();
    expect(eventNames()).toEqual(
      expect.arrayContaining(['Homepage Loaded', 'Delivery Rating Started']),
    );
    await waitFor(() => expect(request).toHaveBeenCalledTimes(1));
  });

  test('of an earlier feed counts for nothing when the new request fails', async () => {
    await remote.fail('GET', DELAYED);
    await openHome({}, [fetchedDelayedData({ nudge: true }), setNudge(nudge)]);
    expect(eventNames()).not.toContain('Homepage Loaded');
    expect(screen.queryByText(nudge.text)).toBeNull();
  });

  test('permits the stored nudge, which gives way to a chosen customer and can be closed', async () => {
    await answer(DELAYED, { nudge: { text: 'Not this text' } });
    const store = await openHome({}, [setNudge(nudge)]);
    expect(screen.getByText(nudge.text)).toBeOnTheScreen();

    act(() => void store.dispatch(setSelectedContact({ user_id: 70001, user_name: 'Asha' })));
    expect(screen.queryByText(nudge.text)).toBeNull();
    act(() => void store.dispatch(setSelectedContact(false)));
    fireEvent.press(screen.getByLabelText('Close'));
    expect(screen.queryByText(nudge.text)).toBeNull();
  });

  test.each([
    ['Location', 'granted', { name: 'Location' }],
    ['Location', 'denied', { name: 'Home' }],
    ['ProfileInfo', 'denied', { name: 'ProfileInfo' }],
    [
      'TLAddress',
      'denied',
      { name: 'TLAddress', params: { fromCiAddressModal: true, pincode: '122001' } },
    ],
  ] as const)('a nudge to %s, with location %s', async (navigateTo, permission, route) => {
    jest.spyOn(permissions, 'request').mockResolvedValue(permission);
    await answer(DELAYED, { nudge: true });
    await openHome({}, [setNudge({ ...nudge, navigateTo })]);
    fireEvent.press(screen.getByText('Go'));
    await quiet();
    expect(shownRoute()).toMatchObject(route);
  });
});
