/*
 * Checks how groups of banners are laid out and how they move: the carousel's turns and height,
 * the grid's rows and tiles, the header banner, and the list that fetches its children. Entities
 * are built with `banner` and rendered through the shared page helper. Carousel turns are counted
 * as `scrollTo` calls under a fake clock, while the other tests read sizes, routes, events and
 * requests.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { Dimensions, ScrollView } from 'react-native';

import type { CmsListItem } from '@/api/records/entity';
import { NavigationService } from '@/routes/NavigationService';
import { metrics } from '@/theme/metrics';

import { outbox } from '../../../testing/outbox';
import { renderEntity, withWidgets } from '../../../testing/pages';
import { shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { lastVideo } from '../../../testing/video';
import type { WidgetProps } from './types';

withWidgets();

/**
 * The id also goes into the title, and `data` is spread last, so a test can replace any field.
 */
const banner = (id: number, data: CmsListItem = {}): CmsListItem => ({
  type: 'BANNER',
  cms_item_id: id,
  data: { title_ref: `Banner ${id}`, ...data },
});
const toSearch = { link: 'https://link.example/?app_screen=Search', link_type: 'INTERNAL' };

describe('a carousel', () => {
  // The null entry and the repeated id are deliberate: both banners must remain as slides, and the
  // gap must not count as one.
  const carousel = { type: 'BANNER_CAROUSEL', list_items: [banner(1), null, banner(1)] };
  // Forgets earlier scrolls first, so that only the turns within `ms` are counted.
  const turnsIn = (ms: number) => {
    const scrollTo = jest.mocked(ScrollView.prototype.scrollTo).mockClear();
    act(() => jest.advanceTimersByTime(ms));
    return scrollTo.mock.calls.length;
  };
  afterEach(() => jest.useRealTimers());

  // A period alone turns nothing without `autoscroll`. A period of 0 gives two turns, the same as
  // no period at all in the next test. One banner beside a null has nowhere to turn to.
  test.each<[WidgetProps, number]>([
    [{ autoscroll_millisecond: 1000 }, 0],
    [{ autoscroll: true, autoscroll_millisecond: 0 }, 2],
    [{ autoscroll: true, autoscroll_millisecond: 1000 }, 6],
    [{ autoscroll: true, list_items: [banner(1), null] }, 0],
  ])('with %j turns %i times in six seconds', async (fields, turns) => {
    // These two stay real, so that pending promises and rendering can go on while the clock stands
    // still.
    jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
    await renderEntity({ ...carousel, ...fields });
    expect(turnsIn(6000)).toBe(turns);
  });

  test('rests while another screen is in front', async () => {
    jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
    await renderEntity({ ...carousel, autoscroll: true });
    await act(async () => NavigationService.navigate('Search'));
    expect(turnsIn(6000)).toBe(0);
    await act(async () => NavigationService.goBack());
    expect(turnsIn(6000)).toBe(2);
  });

  test.each<[string, CmsListItem[], number]>([
    ['a low one', [{ image_dimension_height: 300 }, { image_dimension_height: 100 }], 110],
    [
      'one with buttons',
      [
        { image_dimension_height: 100 },
        { image_dimension_height: 300, sub_type: 'full_background' },
      ],
      370,
    ],
  ])('is at once as high as its last slide, %s', async (_what, slides, height) => {
    // At this width the last slide's height enters the result unscaled: 100 gives 110, and 300
    // gives 370 for the slide with buttons. The first slide's height plays no part.
    const image_dimension_width = Dimensions.get('window').width - 40;
    const list_items = slides.map((slide, id) => banner(id, { ...slide, image_dimension_width }));
    await renderEntity({ ...carousel, pl_title: '  ', list_items });
    expect(screen.queryByRole('heading')).toBeNull();
    expect(screen.getByTestId('carousel-slider').props.style.height).toBeCloseTo(height);
  });
});

describe('a grid', () => {
  const grid = { type: 'NxM_GRID', list_items: [1, 2, 3, 4, 5, 6, 7].map((id) => banner(id)) };

  // Seven banners in threes make 3, 3 and 1, and 2.5 columns also put three in a row. 0.4 and the
  // text `'3'` give no rows, yet the heading stays.
  test.each<[unknown, number[]]>([
    [3, [3, 3, 1]],
    [2.5, [3, 3, 1]],
    [0.4, []],
    ['3', []],
    [undefined, []],
  ])('of %p columns has rows of %j under its heading', async (columns, lengths) => {
    await renderEntity({ ...grid, pl_title: 'Shelves', layout_columns: columns as number });
    const rows = screen.queryAllByTestId('grid-row');
    expect(rows.map((row) => within(row).getAllByRole('button').length)).toEqual(lengths);
    expect(screen.getByText('Shelves')).toBeOnTheScreen();
  });

  test('a tile is one unrounded column wide, and its play button also follows its link', async () => {
    const fields = {
      image_dimension_width: 4,
      image_dimension_height: 3,
      video_link: 'https://v/1',
    };
    // The second entry has no data and must leave no tile, as `getByTestId` fails on two matches.
    // On a screen 400 wide the tile would be 160 by 120: 400 / 2.5, then divided by 4 / 3.
    await renderEntity({
      ...grid,
      layout_columns: 2.5,
      list_items: [banner(1, { ...fields, ...toSearch }), { type: 'BANNER' }],
    });
    const width = metrics.screenWidth / 2.5;
    expect(screen.getByTestId(/^tile-/)).toHaveStyle({ width, height: width / (4 / 3) });

    // The tile itself is the first button and its play button the second. Pressing the latter
    // starts the video and follows the link, but sends a single event, since `toMatchObject` also
    // compares an array's length.
    await act(async () => fireEvent.press(screen.getAllByRole('button')[1]!));
    expect(shownRoute().name).toBe('Search');
    expect(lastVideo()).toBeDefined();
    expect(outbox('event')).toMatchObject([
      { payload: { banner_type: 'NXM Banner', cms_item_id: 1, cms_title: 'Banner 1' } },
    ]);
  });
});

// With no image size given, the height equals the screen's width.
test('a header banner without a size is square, and its arrow goes back', async () => {
  await renderEntity(banner(1, { sub_type: 'header_banner' }), { route: 'DynamicCMSListing' });
  expect(screen.getByTestId('header-banner')).toHaveStyle({ height: metrics.screenWidth });
  await act(async () => fireEvent.press(screen.getByRole('button')));
  expect(shownRoute().name).toBe('Home');
});

describe('a banner list', () => {
  const remote = withLocalService();

  test('fetches each child, and stands although one is gone', async () => {
    await remote.signIn();
    // The service has no item for the first id, so that child must vanish without taking the list
    // along.
    const [gone, offer] = [987654, 20];
    await renderEntity({ type: 'BANNER_LIST', list_items: [banner(gone), null, banner(offer)] });

    expect(await screen.findByRole('button')).toHaveStyle({ backgroundColor: '#ffffff' });
    await remote.quiet();
    // Requests may arrive in either order, hence the sorting. `sort` compares numbers as text, and
    // "20" comes before "987654". Just two ids also show that the null entry asked for nothing.
    const asked = (await remote.requests('/cms/item')).map(({ query }) => Number(query.id));
    expect(asked.sort()).toEqual([offer, gone]);
    expect(screen.queryByTestId(`banner-${gone}`)).toBeNull();
  });
});
