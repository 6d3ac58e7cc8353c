/*
 * Tests a horizontal list of tiles: its header, the width of a tile, what a tap does for each kind
 * of tile, and saving a quote as a picture. renderTile builds a list around a single tile, and
 * each case overrides fields of the tile or of the list. Results are read from events, toasts, the
 * route and the store, and from the mocked share, capture and file calls.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { captureRef } from 'react-native-view-shot';

import type { CmsEntity } from '@/api/records/entity';
import { shareOnWhatsapp } from '@/components/sharing/shareOnWhatsapp';
import { t } from '@/i18n';
import { files } from '@/platform/files';
import { permissions } from '@/platform/permissions';
import { selectMisc } from '@/store/slices/misc';
import { metrics } from '@/theme/metrics';

import { toasts } from '../../../../testing/feedback';
import { outbox } from '../../../../testing/outbox';
import { renderEntity, withWidgets } from '../../../../testing/pages';
import { shownRoute } from '../../../../testing/screen';

jest.mock('@/components/sharing/shareOnWhatsapp');
withWidgets();

const TEXTS = 'screens/LeaderTraining/BannerListHorizontal';
const toSearch = { link: 'https://link.example/?app_screen=Search', link_type: 'INTERNAL' };
const video = { video_link: 'https://videos.example/1.mp4' };
const quote = { overlay_template_name: 'quotes_card' };
const businessCard = { overlay_template_name: 'business_card' };

/**
 * The tile's fields go inside data, next to its type and id. The list's fields are spread last, so
 * a case can replace list_items and with it the tile.
 */
const renderTile = (tile: CmsEntity, list: CmsEntity = {}) =>
  renderEntity({
    type: 'BANNER_LIST_HORIZONTAL',
    cms_item_id: 9,
    pl_title: 'Greetings',
    list_items: [{ type: 'BANNER', cms_item_id: 1, data: { title_ref: 'Morning', ...tile } }],
    ...list,
  });
const button = (name: string) => screen.getByRole('button', { name: name.trim() });
const press = (name: string) => act(async () => fireEvent.press(button(name)));
const events = () => outbox('event').map(({ name }) => name);
const shares = () => jest.mocked(shareOnWhatsapp).mock.calls.map(([request]) => request);

// A null child must count as no child. link_params is given so that a header with its "view all"
// would have reason to appear.
test('a list without children draws no header either', async () => {
  await renderTile({}, { list_items: [null], link_params: 'all' });
  expect(screen.queryByText('Greetings')).toBeNull();
});

test('"view all" takes the list’s id and title along', async () => {
  await renderTile({}, { ...toSearch, link_params: 'all' });
  await press(t(`${TEXTS}/seeAll`));
  expect(shownRoute()).toEqual({
    name: 'Search',
    params: { cms_item_id: 9, pl_title: 'Greetings' },
  });
});

// On a screen 400 wide, two columns give 400 / 2 - 15 = 185 and one gives 385. Zero and a missing
// value both count as one column, and the tile's own 5 must have no effect.
test.each([
  [2, 2],
  [undefined, 1],
  [0, 1],
])(
  'with %p columns in the list, a tile is sized by %i, never by its own',
  async (given, columns) => {
    await renderTile({ layout_columns: 5 }, { layout_columns: given });
    expect(screen.getByTestId('tile-1')).toHaveStyle({ width: metrics.screenWidth / columns - 15 });
  },
);

// A link wins over a video on a plain tile. A known overlay turns this round: its link is not
// followed, a quote with a video plays it, and a business card is shared straight away. An overlay
// name the list does not know is treated as a plain tile.
test.each<[CmsEntity, string, boolean, string[]]>([
  [{}, 'Home', false, ['Banner Clicked']],
  [{ ...toSearch, ...video }, 'Search', false, ['Banner Clicked']],
  [{ ...quote, ...video }, 'Home', true, ['Banner Clicked']],
  [{ ...quote, ...toSearch }, 'Home', false, ['DPG Banner Tap']],
  [{ ...businessCard, ...toSearch }, 'Home', false, ['DPG Banner Tap', 'DPG Share']],
  [{ overlay_template_name: 'newer', ...toSearch }, 'Search', false, ['Banner Clicked']],
])('a tap on %j ends on %s, playing: %p', async (tile, route, plays, sent) => {
  const store = await renderTile(tile);
  await press('Morning');
  expect(shownRoute().name).toBe(route);
  // This flag in the store doubles as the sign that a video was opened: it must be true for the
  // quote with a video and false for the rest.
  expect(selectMisc(store.getState()).pauseAllVideoBanners).toBe(plays);
  expect(events()).toEqual(sent);
});

// The source parameter is joined with "?" or, when the link already has a query, with "&". The
// doubled dollar sign must come through unchanged, which it would not as replacement text in
// String.replace.
test.each([
  ['https://shop.example/1', 'Hello $$name https://shop.example/1?utm_source=DPG'],
  ['https://shop.example/?id=1', 'Hello $$name https://shop.example/?id=1&utm_source=DPG'],
  [null, 'Hello $$name ?utm_source=DPG'],
])('a card with the link %p is shared once for two taps', async (sharingLink, message) => {
  await renderTile({ ...businessCard, sharingLink, sharingTemplate: { template: 'Hello $$name' } });
  await press('Morning');
  await press('Morning');
  expect(shares()).toEqual([{ message, image: 'file:///cache/captured.jpg' }]);
  // The first event is the tap and the second the share, so index 1 picks the share's payload.
  expect(outbox('event')[1]?.payload).toEqual({ banner_title: 'Morning', list_title: 'Greetings' });
});

describe('saving a quote', () => {
  const save = () => press(t(`${TEXTS}/save`));
  // Grants the permission for each test by default; the last one overrides it halfway through.
  beforeEach(() => void jest.spyOn(permissions, 'check').mockResolvedValue(true));

  // The second column stands in for files.savePicture. Each outcome has a toast of its own, a
  // failure included, but the event is sent only when a new picture was written, not when it
  // already existed.
  test.each<[string, typeof files.savePicture, string[]]>([
    ['photoSaved', async () => 'saved', ['DPG Save']],
    ['photoAlreadySaved', async () => 'exists', []],
    ['photoNotSaved', () => Promise.reject(new Error('The disk is full.')), []],
  ])('says %s', async (text, outcome, sent) => {
    const savePicture = jest.spyOn(files, 'savePicture').mockImplementation(outcome);
    await renderTile(quote);
    await save();
    expect(savePicture).toHaveBeenCalledWith('Morning.jpg', expect.any(String));
    expect(toasts()).toEqual([t(`${TEXTS}/${text}`)]);
    expect(events()).toEqual(sent);
  });

  test('does nothing when the capture fails, or without the permission', async () => {
    const savePicture = jest.spyOn(files, 'savePicture');
    await renderTile(quote);
    // The rejection is used up by the first save, so the second one gets past the capture mock and
    // is stopped by the denied permission alone. Neither may write a file or show a toast.
    jest.mocked(captureRef).mockRejectedValueOnce(new Error('No picture.'));
    await save();
    jest.spyOn(permissions, 'check').mockResolvedValue(false);
    jest.spyOn(permissions, 'requestStorage').mockResolvedValue(['denied']);
    await save();
    expect(savePicture).not.toHaveBeenCalled();
    expect(toasts()).toEqual([]);
  });
});
