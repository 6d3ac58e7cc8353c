/*
 * Pins the exact share texts and the product link, down to spaces and line breaks.
 */
import { product } from '../../../testing/products';
import { fixedShareMessage, productLink, templateShareMessage } from './shareMessage';

// Paise are cut before the division: 149.00 and 99.90 count as 149 and 99, and 50 / 149 gives 34%.
// A saving of 1 in 1000 rounds to 0 and vanishes; an MRP of 0 or one that is no number gives no
// percentage either.
test.each([
  ['250', '199', '(20%) Off'],
  ['149.00', '99.90', '(34%) Off'],
  ['100', '99.6', '(1%) Off'],
  ['200', '171', '(15%) Off'],
  ['1000', '999', ''],
  ['80', '80', ''],
  ['0', '10', ''],
  ['ask', '10', ''],
])('the fixed message for MRP %s and price %s says %p', (mrp, price, off) => {
  expect(fixedShareMessage(product(1, { mrp, price_tl_single_buy: price }), 'LINK')).toBe(
    `\n    दाल 1\nPelorin Price - ${price} ~MRP~ - ~${mrp}~ ${off}\n\nआर्डर करे: LINK\n    `,
  );
});

test('a template takes its values literally, and the saving in paise', () => {
  // The name holds `$&` and `__slug`, which must come out unchanged. 149 − 99.90 gives 49.1; the
  // minus before it belongs to the template.
  const offer = product(1, {
    mrp: '149',
    price_tl_single_buy: '99.90',
    product_name_hi: '$& __slug',
  });
  const template = '__product_name_hi: __price_tl_single_buy/__mrp -__discount_price __leaderId';
  expect(templateShareMessage(offer, template, 'LINK', { leaderId: 7 })).toBe(
    '$& dal-1: 99.90/149 -49.1 7\nLINK',
  );
});

test('a slug adds no parameter to the link', () => {
  expect(productLink('https://shop.example/7', 'a&b')).toBe(
    'https://shop.example/7?app_screen=ProductDetails&slug=a%26b&channel=pl_product_share',
  );
});
