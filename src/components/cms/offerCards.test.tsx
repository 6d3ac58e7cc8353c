/*
 * Covers two widgets that load their own data: pictures offered for the WhatsApp status, and group
 * buys. `show` signs in, prepares the reply, draws the widget and waits for the service to fall
 * quiet, so each test starts from loaded data. Sharing is mocked and its calls are compared. The
 * status tests also follow the stored flag that decides between explaining and sharing.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';

import { shareOnWhatsapp } from '@/components/sharing/shareOnWhatsapp';
import { shareEntitiesOnWhatsApp } from '@/components/sharing/shares';
import { getText } from '@/platform/storage';

import { outbox } from '../../../testing/outbox';
import { renderEntity, withWidgets } from '../../../testing/pages';
import { withLocalService } from '../../../testing/service';
import { lastVideo } from '../../../testing/video';

jest.mock('@/components/sharing/shareOnWhatsapp');
jest.mock('@/components/sharing/shares');
withWidgets();
const remote = withLocalService();

const press = (name: string | RegExp) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));

/**
 * The reply has to be in place before the widget is drawn, since drawing it starts the request.
 */
async function show(type: string, path: string, body: object) {
  await remote.signIn({ language: 'en' });
  await remote.answer({ method: 'GET', path, body });
  await renderEntity({ type });
  await act(() => remote.quiet());
}

describe('offers for the status', () => {
  const showOffers = () =>
    show('ADD_OFFERS_ON_WA', '/leader/wa-statuses', {
      text: 'Offers',
      link: 'https://shop',
      images: ['a', 'b'],
    });
  const shares = () => jest.mocked(shareEntitiesOnWhatsApp).mock.calls;
  // These are the arguments of one share: the text and the link joined by a space, then the
  // pictures.
  const SHARE = ['Offers https://shop', ['a', 'b']];

  // The flag is stored as soon as the explanation appears, so closing it uses it up just as
  // continuing does. After the second tap there are two shares for "Continue" and one for "Close".
  test.each([
    ['Continue', [SHARE]],
    ['Close', []],
  ])('the first tap explains; after %s, the next shares at once', async (way, first) => {
    await showOffers();
    await press(/status/);
    expect(await getText('shouldShowWaStoryShareIns')).toBe('true');
    await press(way);
    expect(shares()).toEqual(first);
    // Late enough to be no double tap.
    jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 1000);
    await press(/status/);
    expect(shares()).toEqual([...first, SHARE]);
    expect(screen.queryByText('Continue')).toBeNull();
  });

  test('a tap does nothing while the storage can’t be read', async () => {
    await showOffers();
    // The failure is set after the widget has loaded, because it serves one read and an earlier
    // read could use it up.
    jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('locked'));
    await press(/status/);
    expect(shares()).toEqual([]);
    expect(screen.queryByText('Continue')).toBeNull();
  });
});

describe('group buys', () => {
  const rice = {
    gb_id: 3,
    cms_item_id: 9,
    title_ref: 'Rice',
    share_text: 'Cheap rice',
    share_image: 'rice.png',
  };
  const showGroupBuys = (body: object) => show('GROUP_BUY', '/leader/all-group-buys-v2', body);

  // A list holding just null counts as empty, so even the title is left out.
  test('take no room without an offer', async () => {
    await showGroupBuys({ pl_title: 'Together', list_items: [null] });
    expect(screen.queryByText('Together')).toBeNull();
  });

  // A title of spaces and one that is a number both count as none, and a width of 0 counts as no
  // size.
  test.each([' ', 5])(
    'are 400 by 300 without a size, have no title for %p, and share',
    async (pl_title) => {
      await showGroupBuys({ pl_title, items_width: 0, list_items: [rice] });
      fireEvent(screen.getByTestId('group-buy-3'), 'layout');
      // The picture spans the window less 40 at a ratio of 4 to 3, with 60 added below the
      // division. A window of 440 gives 400 / (4 / 3) + 60 = 360.
      const height = (Dimensions.get('window').width - 40) / (400 / 300) + 60;
      expect(screen.getByTestId('group-buys')).toHaveStyle({ height });
      expect(screen.queryByRole('heading')).toBeNull();

      await press('शेयर करें');
      expect(shareOnWhatsapp).toHaveBeenCalledWith({ message: 'Cheap rice', image: 'rice.png' });
      expect(outbox('event')).toEqual([
        { name: 'GB Share', payload: { gb_id: 3, screen_name: 'Home' } },
      ]);
    },
  );

  // Playing hides the details, and the end of the video offers a buy button that brings them back
  // and then goes away. The exact comparison of the outbox allows one click event for the whole
  // course.
  test('the end of a video leads to the details', async () => {
    await showGroupBuys({
      list_items: [{ ...rice, video_link: 'https://videos.example/rice.mp4' }],
    });
    await press('Play');
    expect(screen.queryByText('Cheap rice')).toBeNull();
    const video = lastVideo();
    video.load(6);
    video.end();
    await press('अभी खरीदें');
    expect(screen.getByText('Cheap rice')).toBeOnTheScreen();
    expect(screen.queryByText('अभी खरीदें')).toBeNull();
    expect(outbox('event')).toEqual([
      {
        name: 'Banner Clicked',
        payload: {
          banner_type: 'GroupBuy Banner',
          cms_item_id: 9,
          cms_title: 'Rice',
          screen_name: 'Home',
        },
      },
    ]);
  });
});
