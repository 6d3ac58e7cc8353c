/*
 * Renders product lists, category tiles and the leader's own products as page entities against a
 * local service, then checks what is drawn, which route a press leads to and which events go out.
 * The first group varies one list record by layout, route and leader state. The later tests feed
 * null records, partial replies and a failed request, which must neither crash a widget nor leave
 * it waiting.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import * as sharing from '@/components/sharing/shareOnWhatsapp';
import { successSyncUser } from '@/store/slices/configReducer';

import { outbox } from '../../../testing/outbox';
import { renderEntity, withWidgets } from '../../../testing/pages';
import { product, soldOut } from '../../../testing/products';
import { shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';

const remote = withLocalService();
withWidgets();

// The texts sought below, such as "View all" and "Share", are English, so the language is set
// before the widgets are drawn.
beforeEach(() => remote.signIn({ language: 'en' }));

describe('a product list among other widgets', () => {
  const list = {
    type: 'SKU_LIST',
    cms_item_id: 5,
    pl_title: 'Dal',
    products: [product(1), soldOut(2)],
    link: 'pelorin-leader://open?app_screen=DynamicCMSListing&entityId=5',
    link_type: 'INTERNAL',
    sharingTemplate: { template: 'Cheap dal', image_link: 'dal.png' },
    sharingLink: 'LINK',
  };

  // The sold-out product goes by a different name in each layout. A string given to `getByText`
  // must match the whole text, so "दाल 2" doesn't also accept "छोटी दाल 2".
  test.each([
    [true, 'छोटी दाल 2'],
    [false, 'दाल 2'],
  ])('leads to the whole list (sideways: %s)', async (horizontal, soldOutName) => {
    await renderEntity({ ...list, horizontal });
    expect(screen.getByText(soldOutName)).toBeOnTheScreen();
    fireEvent.press(screen.getByText('View all'));
    // The id is text here although the entity holds the number 5, because it is read from the
    // query of `link`.
    expect(shownRoute()).toMatchObject({ name: 'DynamicCMSListing', params: { entityId: '5' } });
    expect(outbox('event')).toMatchObject([
      { name: 'Product List Viewed', payload: { cms_item_id: 5, previous_screen: 'Home' } },
    ]);
  });

  // In the cart neither the available nor the sold-out product opens its details, and the way to
  // the whole list is gone.
  test('leads nowhere from the cart', async () => {
    await renderEntity({ ...list, horizontal: true }, { route: 'ConfirmOrder' });
    fireEvent.press(screen.getByText('दाल 1'));
    fireEvent.press(screen.getByText('छोटी दाल 2'));
    expect(shownRoute().name).toBe('ConfirmOrder');
    expect(screen.queryByText('View all')).toBeNull();
  });

  // The event counts presses, not shares: a leader whose payment is pending shares nothing, yet
  // the press is still reported.
  test.each([
    ['LEADER_APPROVED', [[{ message: 'Cheap dal\nLINK', image: 'dal.png' }]]],
    ['PAYMENT_PENDING', []],
  ] as const)('reports every share press of a %s leader', async (leader_state, shares) => {
    const share = jest.spyOn(sharing, 'shareOnWhatsapp').mockResolvedValue();
    await remote.signIn({ leader_state });
    await renderEntity(list);
    fireEvent.press(screen.getByText('Share'));
    expect(share.mock.calls).toEqual(shares);
    expect(outbox('event')).toMatchObject([{ name: 'List share', payload: { cms_item_id: 5 } }]);
  });

  test.each([true, false])(
    'stands around withdrawn products (sideways: %s)',
    async (horizontal) => {
      // Null stands in both places where a product can be withdrawn: in the list itself and among
      // a product's children.
      const products = [null, product(1, { children: [null, product(1)] })];
      await renderEntity({ ...list, products, horizontal });
      expect(screen.getByText('दाल 1')).toBeOnTheScreen();
    },
  );

  test('is not drawn without products', async () => {
    await renderEntity({ ...list, products: [] });
    expect(screen.queryByText(/Dal|Share/)).toBeNull();
  });
});

test('a category tile opens the browser at its sub-category', async () => {
  const sub_categories = [
    { c_id: '2', name_hi: 'दालें', c_img: '' },
    { c_id: '3', name_hi: 'मसाले', c_img: 'spices.png' },
  ];
  // The cast lets null stand where the types allow no such record, once as a sub-category and once
  // as a category.
  const withdrawn = null as never;
  const categories = [
    { c_id: '1', name_hi: 'किराना', sub_categories: [...sub_categories, withdrawn] },
    withdrawn,
    { c_id: '4' },
  ];
  await renderEntity({ type: 'CATEGORIES' }, { after: [successSyncUser({ categories })] });
  // One sub-category has an empty `c_img` and the other a picture name, so exactly one drawing is
  // due. The query would skip elements hidden from accessibility without the option.
  const drawings = screen.getAllByTestId('category-illustration', { includeHiddenElements: true });
  expect(drawings).toHaveLength(1);

  fireEvent.press(screen.getByText('मसाले'));
  const params = { selectedCat: '1', selectedSubCat: '3' };
  expect(shownRoute()).toEqual({ name: 'CategoryNavigationScreen', params });
  expect(outbox('event')).toMatchObject([
    {
      name: 'Sub Cat Clicked',
      payload: { source: 'CAT_EX', cat: 'किराना', sub: 'मसाले', ptype: null },
    },
  ]);
});

describe("the leader's own products", () => {
  const path = '/leader/get-leader-custom-sku-list';

  // The single failure is used up by the first request, so the retry gets the service's usual
  // reply. Pressing the second card shows that the details receive the record of the pressed card
  // and not just the first one.
  test('can be asked for again after a failure, and open with their record', async () => {
    await remote.fail('POST', path);
    await renderEntity({ type: 'PL_NON_INVENTORY_SKU_LIST' });
    fireEvent.press(await screen.findByText(/try again/i));
    const [, second] = await screen.findAllByText('Buy now');
    fireEvent.press(second!);
    expect(shownRoute()).toMatchObject({
      name: 'CustomProductDetails',
      params: { data: { sku_id: '9002', payable_amount: '249' } },
    });
  });

  // A reply without `skus` gives no card. Null beside a product that has nothing but its button
  // text gives one.
  test.each([
    [{}, 0],
    [{ skus: [null, { sku_cta_text: 'Buy now' }] }, 1],
  ])('bear the reply %j', async (body, cards) => {
    await remote.answer({ method: 'POST', path, body });
    await renderEntity({ type: 'PL_NON_INVENTORY_SKU_LIST' });
    await act(remote.quiet);
    expect(screen.queryAllByRole('button')).toHaveLength(cards);
    expect(screen.queryByRole('progressbar')).toBeNull();
    expect(outbox('crash')).toEqual([]);
  });
});
