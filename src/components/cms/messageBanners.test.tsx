/*
 * Tests banners that send a message: the customer message banner, its width within a row, and the
 * list poster that can be shared from its card or its sheet. The module that opens WhatsApp is
 * mocked, so each test compares the requests it was handed with the text on screen and the events
 * in the outbox. The customer reaches the banner through `CustomerContext`, not through its
 * fields.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';

import { createScreenTracker } from '@/analytics/screenTracker';
import { shareOnWhatsapp } from '@/components/sharing/shareOnWhatsapp';
import { t } from '@/i18n';
import { metrics } from '@/theme/metrics';

import { outbox } from '../../../testing/outbox';
import { renderEntity, withWidgets } from '../../../testing/pages';
import { renderScreen } from '../../../testing/screen';
import { CmsWidget } from './CmsWidget';
import { CustomerContext, type ShownCustomer } from './CustomerContext';

jest.mock('@/components/sharing/shareOnWhatsapp');
withWidgets();

/**
 * The async `act` lets work started by the press settle before the test goes on. `area` narrows
 * the search when two buttons share a name.
 */
const press = (name: string, area: Pick<typeof screen, 'getByRole'> = screen) =>
  act(async () => fireEvent.press(area.getByRole('button', { name })));
const shares = () => jest.mocked(shareOnWhatsapp).mock.calls.map(([request]) => request);

/**
 * The first placeholder is also the start of the second. Filling it carelessly would turn the
 * phone's place into "MeenaPhone".
 */
const template = '$$currentUser, $$currentUserPhone';
const banner = {
  type: 'BANNER',
  sub_type: 'whatsapp_msg_banner',
  cms_item_id: 3,
  pl_title: 'Send',
  sharingTemplate: { template, image_link: '  ' },
};

// An empty name leaves the whole template unfilled, as no customer does, though the phone number
// is still passed on as the recipient.
test.each<[ShownCustomer | undefined, string]>([
  [{ currentUser: 'Meena', currentUserPhone: '9000000101', cx_id: 7 }, 'Meena, 9000000101'],
  [{ currentUser: '', currentUserPhone: '9000000101', cx_id: 7 }, template],
  [undefined, template],
])('a message for %j reads and goes out as %p', async (customer, message) => {
  const Profile = () => (
    <CustomerContext value={customer}>
      <CmsWidget {...banner} fromCX_Detail trackEvent={createScreenTracker('Home')} />
    </CustomerContext>
  );
  await renderScreen('Home', { draw: Profile });
  expect(screen.getByText(message)).toBeOnTheScreen();
  await press('Send');
  // The template's picture link is two spaces, and a blank link must go out as the empty text.
  expect(shares()).toEqual([{ message, image: '', phoneNumber: customer?.currentUserPhone }]);
  expect(outbox('event')).toMatchObject([
    { name: 'Cx Detail Place Order', payload: { cx_id: customer?.cx_id ?? '', message } },
    { name: 'Whatsapp Message banner', payload: { cms_item_id: 3, screen_name: 'Home' } },
  ]);
});

// A lone message is 30 narrower than the screen and one with a neighbour 42: at a width of 400,
// that is 370 and 358. Both copies carry the same test id, so the first is measured.
test.each([
  [[banner], 30],
  [[banner, banner], 42],
])('in a row, a message leaves room only for a neighbour (%#)', async (list_items, spare) => {
  await renderEntity({ type: 'BANNER_LIST_HORIZONTAL', list_items });
  expect(screen.getAllByTestId('message-3')[0]).toHaveStyle({ width: metrics.screenWidth - spare });
});

test('a list’s poster is shared from its card and from its sheet, which stays open', async () => {
  const image = 'https://pictures.example/list.png';
  await renderEntity({
    type: 'LIST_SHARE_ITEM',
    cms_item_id: 5,
    pl_title: 'Groceries',
    sharingTemplate: { template, image_link: image },
    sharingLink: 'https://shop.example/1',
  });
  await press('शेयर करें');
  await press('Groceries');
  // The card's own share button remains behind the sheet under the same name, so the search is
  // confined to the sheet.
  await press('शेयर करें', within(screen.getByTestId('quote-sheet')));
  await press(t('common/close'));

  const share = { message: `${template}\nhttps://shop.example/1`, image };
  const shared = { name: 'List share', payload: { pl_title: '', source: 'thumbnail' } };
  const toggled = {
    name: 'List Thumbail Clicked',
    payload: { cms_item_id: 5, cms_list_title: '' },
  };
  expect(shares()).toEqual([share, share]);
  // The thumbnail event goes out when the sheet opens and again when it closes, which is why it
  // follows both shares.
  expect(outbox('event')).toMatchObject([shared, toggled, shared, toggled]);
  expect(screen.queryByTestId('quote-sheet')).toBeNull();
});
