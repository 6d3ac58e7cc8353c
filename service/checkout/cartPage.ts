/*
 * Assembles the cart page for one buyer. `cartPageOf` bills the cart once and puts the result,
 * with the reader's ledger and language, into a `Cart` that the section builders share. They read
 * from it and change nothing, so the order of the sections is just their order on the page. Where
 * stock falls short, a second page lists the affected lines and offers a new bill for the rest.
 */
import type { CartPage, CartPageLine, CartPageSection } from '../../src/api/records/cartPage';
import { rupees } from '../../src/api/records/money';
import { offerSymbolAddress } from '../catalogue/pictures/routes';
import { variantOf } from '../catalogue/records';
import { stockOf } from '../catalogue/terms';
import type { Reader } from '../neighbourhood/reader';
import { CART_SHARE_BANNER } from '../pages/fixedPages';
import { cashbackOf } from '../trade/cashback';
import {
  type Buyer,
  commissionOn,
  goodsValueOf,
  leaderAsBuyer,
  type LineTerms,
  payableOf,
  skuOf,
} from '../trade/orders';
import {
  type Bill,
  billFor,
  billRows,
  cartChoices,
  isInStock,
  isLarge,
  linesInCart,
  mrpValueOf,
  sayDay,
} from './bill';
import { couponByCode, sayWhatIsMissing, SMALLEST_ORDER } from './coupons';

type Cart = Reader & { buyer: Buyer; bill: Bill };

/**
 * Meant for a line that asks for more than is left, so a stock of 3 is reported as a shortage and
 * 0 as sold out.
 */
function shortageNote(line: LineTerms, { ledger, origin, say }: Cart) {
  const left = stockOf(ledger, skuOf(line));
  return {
    custom_symbol: offerSymbolAddress(origin, 'warning'),
    custom_text: left
      ? say(`सिर्फ़ ${left} बचे हैं`, `Only ${left} left`)
      : say('स्टॉक ख़त्म हो गया', 'Out of stock'),
    custom_text_border: '#FFB4A3',
    custom_text_background: '#FFF1EE',
  };
}

/**
 * The order of the spreads matters. `variantOf` may bring an offer line, and the shortage note
 * comes last to replace its symbol and text, as well as the colours set here. A line in stock
 * spreads false, which adds nothing.
 */
const pageLine = (line: LineTerms, cart: Cart): CartPageLine => ({
  ...variantOf(skuOf(line), cart),
  quantity: line.quantity,
  discounted_product: false,
  item_size: isLarge(skuOf(line)) ? 'LARGE' : 'SMALL',
  custom_text_border: '#FFE3AE',
  custom_text_background: '#FFF7E3',
  ...(!isInStock(cart.ledger, line) && shortageNote(line, cart)),
});

function linesByDay(cart: Cart): CartPageSection {
  const { lines } = cart.bill;
  // Days are sorted as text, which is also their order in time, since they are written with the
  // year first.
  const days = [...new Set(lines.map(({ deliveryDay }) => deliveryDay))].sort();
  return {
    type: 'cartItemsByEdd',
    items: days.map((day) => ({
      title: `${cart.say('डिलीवरी', 'Delivery')}: ${sayDay(cart.say, day)}`,
      items: lines.filter((line) => line.deliveryDay === day).map((line) => pageLine(line, cart)),
    })),
  };
}

function couponRow({ ledger, buyer, bill, say }: Cart): CartPageSection {
  const total = goodsValueOf(bill.lines);
  // Read from the stored choice and not from the bill, because the bill drops a coupon that gives
  // no discount. That one must still show here, marked as not valid, with what it lacks.
  const coupon = couponByCode(ledger.open(cartChoices)[buyer.id]?.couponCode);
  const row = { type: 'applyCouponCode', total } as const;
  if (!coupon) return { ...row, text: say('कूपन लगाएं', 'Apply a coupon') };

  // Without a valid coupon there is no discount to format, and the text is then not used.
  const saved = rupees(bill.coupon?.discount);
  return {
    ...row,
    applied_coupon_code: coupon.code,
    is_coupon_valid: Boolean(bill.coupon),
    text: bill.coupon
      ? say(`इस कूपन से ${saved} की बचत`, `This coupon saves ${saved}`)
      : sayWhatIsMissing(say, total, coupon),
  };
}

/**
 * The row reports the full cashback held, not the part this bill uses, and is hidden when there is
 * none.
 */
function cashbackRow({ ledger, buyer, say }: Cart): CartPageSection {
  const held = cashbackOf(ledger, buyer.id);
  return {
    type: 'useWalletBalance',
    show: held > 0,
    checked: ledger.open(cartChoices)[buyer.id]?.usesCashback === true,
    use_wallet_balance_text_template: say('कैशबैक इस्तेमाल करें', 'Use the cashback'),
    wallet_balance_text: say('ग्राहक का कैशबैक', 'Customer’s cashback'),
    wallet_balance: rupees(held),
  };
}

const paymentOptions = ({ say, origin }: Cart): CartPageSection => ({
  type: 'paymentOptionsV2',
  title: say('पेमेंट का तरीका', 'Payment method'),
  default_method: 'COD',
  items: [
    {
      payment_method: 'COD',
      partner_name: say('कैश ऑन डिलीवरी', 'Cash on delivery'),
      sub_text: say('सामान मिलने पर पैसे दें', 'Pay when the goods arrive'),
      icon: offerSymbolAddress(origin, 'cash'),
    },
    {
      payment_method: 'JUSPAY',
      partner_name: say('ऑनलाइन पेमेंट', 'Pay online'),
      sub_text: say('UPI, कार्ड या नेट बैंकिंग', 'UPI, card or net banking'),
      icon: offerSymbolAddress(origin, 'card'),
    },
  ],
});

/** Everything comes to the leader's door, whoever it is for. */
function shipping({ leader, buyer, say }: Cart): CartPageSection {
  // Name and address are the leader's even for a customer's order; the buyer is named just in the
  // text below. Empty parts of the address are left out so that no stray commas appear.
  const { name, address } = leaderAsBuyer(leader);
  return {
    type: 'shippingDetails',
    title: say('डिलीवरी का पता', 'Delivery address'),
    name,
    address: [address, leader.record.city, leader.record.pincode].filter(Boolean).join(', '),
    subText: buyer.isLeader
      ? ''
      : say(`यहाँ से आप इसे ${buyer.name} तक पहुँचाएंगे`, `From here you take it to ${buyer.name}`),
  };
}

/**
 * Takes the bill apart from the cart, since the out-of-stock page passes one for fewer lines. The
 * MRP is struck through only when it is above the amount to pay; otherwise the text is empty.
 */
function sumStrip(bill: Bill, { say }: Cart): CartPageSection<'redBottomStrip'> {
  const [payable, mrpValue] = [payableOf(bill), mrpValueOf(bill.lines)];
  const commission = rupees(commissionOn(bill.lines));
  return {
    type: 'redBottomStrip',
    subTitle: say(`आपका कमीशन ${commission}`, `Your commission ${commission}`),
    amount: rupees(payable),
    amountStrikeThrough: mrpValue > payable ? rupees(mrpValue) : '',
    ctaText: say('ऑर्डर करें', 'Place order'),
  };
}

function smallestOrderWarning({ bill, origin, say }: Cart) {
  // Measured before coupon and cashback, so using them can't push a large enough cart below the
  // minimum. A cart of exactly the minimum passes.
  const missing = SMALLEST_ORDER - goodsValueOf(bill.lines);
  if (missing <= 0) return { show: false };
  return {
    show: true,
    icon: offerSymbolAddress(origin, 'warning'),
    text: say(
      `ऑर्डर के लिए ${rupees(missing)} का सामान और जोड़ें`,
      `Add ${rupees(missing)} more to place the order`,
    ),
  };
}

function outOfStockPage(cart: Cart): CartPageSection[] {
  const { ledger, buyer, bill, origin, say } = cart;
  // Lines are kept or dropped whole: 5 wanted with 3 left puts the full line among the missing,
  // and its quantity is not reduced.
  const rest = bill.lines.filter((line) => isInStock(ledger, line));
  if (rest.length === bill.lines.length) return [];
  const products: CartPageSection = {
    type: 'oosProducts',
    icon: offerSymbolAddress(origin, 'warning'),
    title: say('यह सामान अभी नहीं मिल सकता', 'These can’t be supplied now'),
    items: bill.lines.filter((line) => !rest.includes(line)).map((line) => pageLine(line, cart)),
  };
  // With nothing left to order, the page has no strip to order the rest.
  if (rest.length === 0) return [products];
  const title = say('इनके बिना बाकी सामान ऑर्डर करें', 'Order the rest without them');
  // Billed anew instead of subtracting the missing lines, because the smaller value can change the
  // coupon's discount and the cashback used.
  return [products, { ...sumStrip(billFor(ledger, buyer.id, rest), cart), title }];
}

export function cartPageOf(buyer: Buyer, reader: Reader): CartPage {
  const { ledger, say } = reader;
  const bill = billFor(ledger, buyer.id, linesInCart(ledger, buyer.id));
  const cart = { ...reader, buyer, bill };
  const [firstName] = buyer.name.split(' ');
  // An empty list means that the whole cart can be supplied, and it is what switches the warning
  // off below.
  const oosPage = outOfStockPage(cart);
  const share: CartPageSection = {
    type: 'cart_cms',
    cms_id: CART_SHARE_BANNER,
    cms_type: 'BANNER',
  };

  return {
    header: {
      title: buyer.isLeader
        ? say('आपका कार्ट', 'Your cart')
        : say(`${firstName} का कार्ट`, `${firstName}’s cart`),
    },
    expectedCommission: commissionOn(bill.lines),
    showOosWarning: oosPage.length > 0,
    oosPage,
    cartPage: [
      linesByDay(cart),
      ...(buyer.isLeader ? [] : [share]),
      couponRow(cart),
      cashbackRow(cart),
      paymentOptions(cart),
      { type: 'billingDetails', title: say('बिल', 'Bill'), items: billRows(bill, say) },
      shipping(cart),
      { ...sumStrip(bill, cart), minCartWarning: smallestOrderWarning(cart) },
    ],
  };
}
