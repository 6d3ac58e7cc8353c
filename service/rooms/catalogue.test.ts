/*
 * Tests the catalogue mostly through its routes, as leaders who are signed in, and checks the
 * goods themselves for gaps. It covers the whole shop list, the category tree with its paging,
 * requests to be told of returning stock, and changes to a cart line. Two leaders take part where
 * one must not see or touch what belongs to the other.
 */
import type { BootCategory } from '../../src/api/records/boot';
import type { ProductRecord } from '../../src/api/records/product';
import { withRooms } from '../../testing/rooms';
import { drawProduct } from '../catalogue/pictures/drawProduct';
import { allGoods } from '../catalogue/shelves';
import { leaderPhones } from '../neighbourhood/leaderPhones';
import { WHOLE_SHOP_LIST } from '../pages/catalogue';

const { as } = withRooms();

async function wholeShop(): Promise<ProductRecord[]> {
  const sunita = await as(leaderPhones.approved);
  return (await sunita.get(`/cms/item?id=${WHOLE_SHOP_LIST}&complete=true`)).data.products;
}

test('every SKU has its own slug, a sound price and a picture', async () => {
  const products = await wholeShop();
  // A set drops repeats, so the two sizes agree only when no slug occurs twice.
  expect(new Set(products.map(({ slug }) => slug)).size).toBe(products.length);
  expect(products.length).toBeGreaterThanOrEqual(500);

  // The commission must be below the price, while the price may equal the MRP. The fields are
  // converted first so that they compare as numbers.
  const isSound = ({ price_tl_single_buy: price, mrp, price_tl_commission }: ProductRecord) =>
    Number(price_tl_commission) < Number(price) && Number(price) <= Number(mrp);
  expect(products.filter((one) => !isSound(one))).toEqual([]);

  // Only the first SKU of each product is drawn. The words undefined or NaN in the drawing's text
  // betray a missing value or a failed sum.
  const undrawn = allGoods
    .map(({ skus }) => skus[0]?.slug ?? '')
    .filter((slug) => /undefined|NaN/.test(String(drawProduct(slug))));
  expect(undrawn).toEqual([]);
});

test('the product types of a sub-category share out its products', async () => {
  const sunita = await as(leaderPhones.approved, { language: 'en' });
  const tree: BootCategory[] = (await sunita.get('/leader/setup-3')).data.fullCategoryList.result;
  const sub = tree[0]?.sub_categories?.[0];
  // The default limit has to exceed the size of the sub-category, because its product types are
  // later summed against the length of this one page.
  const list = async (url?: string, query = 'limit=99') =>
    (await sunita.get(`/leader/products-by-category/${url}?${query}`)).data;

  const whole = await list(sub?.c_url);
  const types = await Promise.all((sub?.producttype ?? []).map((t) => list(t.producttype_url)));
  expect(sub?.name_hi).toBe('Flour and Rice');
  expect(types.reduce((sum, { count }) => sum + count, 0)).toBe(whole.result.length);
  // Skipping two and taking three must give the items at positions 2, 3 and 4.
  expect((await list(sub?.c_url, 'offset=2&limit=3')).result).toEqual(whole.result.slice(2, 5));
});

test('a notify request is kept once, for that leader alone', async () => {
  const [sunita, other] = [await as(leaderPhones.approved), await as(leaderPhones.feePaid)];
  await sunita.post('/leader/notify-for-oos', { sku_id: '40001' });
  await sunita.post('/leader/notify-for-oos', { sku_id: 40001 });
  // The id went in once as text and once as a number, and must come back as a single text entry.
  expect((await sunita.get('/leader/get-oos-sku')).data.result).toEqual([{ sku_id: '40001' }]);
  expect((await other.get('/leader/get-oos-sku')).data.result).toEqual([]);
});

test("one operation adds to a line, the other sets it; neither for another's customer", async () => {
  const sunita = await as(leaderPhones.approved);
  // The product needs at least five in stock, or the quantities below would be capped.
  const plenty = (await wholeShop()).find((p) => p.product_status === 'Active' && !p.custom_text);
  const change = (quantity: unknown) => ({ userId: 70001, skuId: plenty?.sku_id, quantity });
  // Set to 4, then set to 2, then add 3: the line ends at 5, where adding throughout would give 9.
  await sunita.post('/leader/set-cart-item', change(4));
  await sunita.post('/leader/set-cart-item', change(2));
  await sunita.post('/leader/add-to-cart', change(3));

  const other = await as(leaderPhones.feePaid);
  // Both refused calls come before the cart is read, so the check below also shows that they left
  // the line at 5.
  expect((await other.post('/leader/set-cart-item', change(1))).status).toBe(400);
  expect((await sunita.post('/leader/set-cart-item', change(1.5))).status).toBe(400);
  expect((await sunita.get('/leader/view-cart-light?userId=70001')).data).toMatchObject({
    result: [{ sku_id: plenty?.sku_id, quantity: 5, user_id: 70001 }],
    cartTotal: { total: 5 * Number(plenty?.price_tl_single_buy) },
  });
});
