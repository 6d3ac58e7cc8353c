/*
 * Tests the banner by rendering it as an entity and pressing its buttons by their accessible
 * names. The results are read from the sent events, the shown route, the last alert, the video
 * player and the calls to the mocked share. Each case spreads its own fields over one base banner,
 * so a table row holds just what sets it apart.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { captureRef } from 'react-native-view-shot';

import { shareOnWhatsapp } from '@/components/sharing/shareOnWhatsapp';
import { t } from '@/i18n';
import { NavigationService } from '@/routes/NavigationService';
import { setTeamLeaderDetails } from '@/store/slices/auth';
import { pauseAllVideoBanners } from '@/store/slices/misc';

import { lastAlert } from '../../../../testing/feedback';
import { outbox } from '../../../../testing/outbox';
import { renderEntity, withWidgets } from '../../../../testing/pages';
import { shownRoute } from '../../../../testing/screen';
import { lastVideo } from '../../../../testing/video';
import type { WidgetProps } from '../types';

jest.mock('@/components/sharing/shareOnWhatsapp');
withWidgets();

/**
 * The picture and the template have different image links, so a share that took the wrong one
 * would be noticed. The doubled dollar sign would shrink to one if the template were ever used as
 * the replacement text of String.replace.
 */
const banner: WidgetProps = {
  type: 'BANNER',
  cms_item_id: 4,
  title_ref: 'Rice week',
  image_link: 'https://pictures.example/rice.png',
  sharingTemplate: { template: 'Save $$ today', image_link: 'https://pictures.example/share.png' },
  sharingLink: 'https://shop.example/1',
};
const linked = { link: 'https://link.example/?app_screen=Search', link_type: 'INTERNAL' };
const share = {
  message: 'Save $$ today\nhttps://shop.example/1',
  image: 'https://pictures.example/share.png',
};

/**
 * The async act lets promises started by the press move on before the next expectation. getByRole
 * throws when no button or more than one has the name, so a press also proves that the button is
 * unique.
 */
const press = (name: string | RegExp) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));
const events = () => outbox('event').map(({ name }) => name);
const shares = () => jest.mocked(shareOnWhatsapp).mock.calls.map(([request]) => request);

// Both leaders must send the event, since the button reports on its own before onShare asks the
// gate. After that the approved one shares and sees no alert, while the one with a pending payment
// gets an alert and no share.
test.each([
  ['LEADER_APPROVED', [share]],
  ['PAYMENT_PENDING', []],
])(
  'the share button of a %s leader reports before it asks the gate',
  async (leader_state, shared) => {
    await renderEntity(
      { ...banner, sub_type: 'full_background', productDetails: { price_tl_commission: 25 } },
      { after: [setTeamLeaderDetails({ leader_state })] },
    );
    expect(screen.getByRole('button')).toHaveTextContent('आर्डर करवाएं और कमाएंं ₹25');
    await press(/आर्डर/);
    expect(outbox('event')).toMatchObject([
      { name: 'Banner share', payload: { cms_item_id: 4, title_ref: 'Rice week' } },
    ]);
    expect(shares()).toEqual(shared);
    expect(!!lastAlert()).toBe(shared.length === 0);
  },
);

// The rows cover where a button gets its name. Without a sub-type the picture itself is pressed,
// by its title_ref. A banner with controls uses text_ctx_pl, or the Hindi default when that is
// missing, and fromVideoTraining puts "Close" before either.
test.each<[WidgetProps, string]>([
  [{}, 'Rice week'],
  [{ sub_type: 'contain_background' }, 'डीटेल्स देख'],
  [{ sub_type: 'full_background_without_share', text_ctx_pl: 'See all' }, 'See all'],
  [{ sub_type: 'contain_background', text_ctx_pl: 'See all', fromVideoTraining: true }, 'Close'],
])('%j follows its link from %p', async (fields, name) => {
  await renderEntity({ ...banner, ...linked, ...fields });
  await press(name);
  expect(shownRoute().name).toBe('Search');
  expect(outbox('event')).toMatchObject([
    {
      name: 'Banner Clicked',
      payload: {
        banner_type: fields.sub_type ?? '',
        cms_item_id: 4,
        cms_title: 'Rice week',
        screen_name: 'Home',
      },
    },
  ]);
});

// The first banner has a link and a sub-type with buttons, yet being flat takes both away. The
// second has no link, and its broken picture address and zero height must not keep it from
// rendering.
test.each<WidgetProps>([
  { ...linked, sub_type: 'contain_background', flatBanner: true },
  { sub_type: 'full_background_no_cta', image_link: '{broken', image_dimension_height: 0 },
])('%j stands, with nothing to press', async (fields) => {
  await renderEntity({ ...banner, ...fields });
  expect(screen.getByTestId('banner-4')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});

// The custom event is set for every case, but is expected from the linked ones alone: an unlinked
// tap goes through tapUnlinked, which sends the usual click report.
describe('a banner that shares itself', () => {
  const direct = {
    ...banner,
    sub_type: 'full_background_no_cta_direct_share',
    customEvent: 'Cart Share',
    userPhone: '7000100001',
  };
  const cart = { captureRef: { current: { capture: async () => 'cart.jpg' } } };
  const overlay = { overlay_template_name: 'business_card' };

  // The last column is spread over the plain share. A view passed in as captureRef is captured in
  // both kinds. The banner's own card is captured without a link alone, so "linked, with an
  // overlay" expects no differences. The phone number, too, goes along with linked captures alone.
  test.each<[string, WidgetProps, string, object]>([
    [
      'linked, on the cart',
      { ...linked, ...cart },
      'Cart Share',
      { image: 'cart.jpg', phoneNumber: '7000100001' },
    ],
    ['linked, with an overlay', { ...linked, ...overlay }, 'Cart Share', {}],
    ['unlinked, on the cart', { ...cart, ...overlay }, 'Banner Clicked', { image: 'cart.jpg' }],
    [
      'unlinked, with an overlay',
      overlay,
      'Banner Clicked',
      { image: 'file:///cache/captured.jpg' },
    ],
    ['unlinked and flat', { flatBanner: true }, 'Banner Clicked', {}],
  ])('%s', async (_, fields, event, differences) => {
    await renderEntity({ ...direct, ...fields });
    await press('Rice week');
    // The event is checked after the first press and the shares after the second, so this case
    // holds only if the second press adds no share.
    expect(events()).toEqual([event]);
    await press('Rice week');
    expect(shares()).toEqual([{ ...share, ...differences }]);
    expect(shownRoute().name).toBe('Home');
  });

  test('shares nothing when the capture fails', async () => {
    // Rejects one capture. The share must then be dropped altogether, not sent with the plain
    // picture instead.
    jest.mocked(captureRef).mockRejectedValueOnce(new Error('No memory'));
    await renderEntity({ ...direct, ...overlay });
    await press('Rice week');
    expect(shares()).toEqual([]);
  });
});

const video = { ...banner, video_link: 'https://videos.example/rice.mp4' };

// The banner has no sub-type and so no buttons of its own, which means "Order now" can come only
// from the video's window. It must be absent until the video ends. Two clicks are expected because
// opening the window and pressing its button both run follow.
test('the video’s window ends in the banner’s button, which closes it', async () => {
  await renderEntity({ ...video, text_ctx_pl: 'Order now' });
  await press(t('components/Video/play'));
  expect(screen.queryByText('Order now')).toBeNull();
  lastVideo().load(30);
  lastVideo().end();
  await press('Order now');
  expect(screen.queryByTestId('video_modal-4')).toBeNull();
  expect(events()).toEqual(['Banner Clicked', 'Banner Clicked']);
});

test('an inline video reports its first play, and pauses when told and when left', async () => {
  const store = await renderEntity({ ...video, allow_fullscreen: false });
  const tell = () => store.dispatch(pauseAllVideoBanners());
  expect(events()).toEqual([]);

  // The action is dispatched twice to prove that a second one still pauses a video that was
  // started again in between. The third round leaves the screen instead. Three plays must still
  // add up to a single "Video Played".
  for (const pause of [tell, tell, () => NavigationService.push('Search')]) {
    await press(t('components/Video/play'));
    expect(lastVideo().player.playing).toBe(true);
    await act(async () => void pause());
    expect(lastVideo().player.playing).toBe(false);
  }
  expect(outbox('event')).toMatchObject([
    { name: 'Video Played', payload: { video_name: 'Rice week' } },
  ]);
});
