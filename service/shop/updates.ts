import { rupees } from '../../src/api/records/money';
import type { ShopUpdate, UpdateCta } from '../../src/api/records/shop';
import { productPictureAddress } from '../catalogue/pictures/routes';
import { type Shopper, variantOf } from '../catalogue/records';
import { couponByCode, couponRecord } from '../checkout/coupons';
import { pictureAddress } from '../media/addresses';
import type { Picture } from '../media/picture';
import { type Customer, customersOf } from '../neighbourhood/customers';
import { DAY_MS, daysAgo, now } from '../neighbourhood/days';
import { ordersOf } from '../trade/books';
import { cashback } from '../trade/cashback';
import { commissionFrom, isSold, type Order, payableOf, skuOf } from '../trade/orders';

const FEED_DAYS = 14;
const CASHBACK_WARNING_DAYS = 4;
const WELCOME_COUPON = 'PELO50';
const GREEN = '#00AB59';

type Person = { id: number; name: string; phone: string };

const icon = ({ origin }: Shopper, motif: Picture['motif'], colours: Picture['colours']) =>
  pictureAddress(origin, { motif, colours, width: 96, height: 96, inset: 5 });

const chatWith = (reader: Shopper, { phone }: Person, text: string): UpdateCta => ({
  cta_type: 'whatsapp',
  cta_value: `whatsapp://send?phone=+91${phone}&text=${encodeURIComponent(text)}`,
  labelIcon: icon(reader, 'chat', 'leaf'),
});

const about = (customer: Customer): ShopUpdate => ({
  user_id: customer.id,
  user_name: customer.name,
  bottomLeftLabel: { is_connected_by_pz: customer.isFromCompany },
  navigationParams: {
    screen: 'CustomerProfile',
    params: { user: { user_id: customer.id }, fetchProfile: true },
  },
});

function orderUpdate(reader: Shopper, order: Order, isFirst: boolean, customer?: Customer) {
  const { say, origin } = reader;
  const { buyer, lines } = order;
  const thanks = say(
    `${buyer.name} जी, ऑर्डर के लिए धन्यवाद!`,
    `Thank you for your order, ${buyer.name}!`,
  );
  return {
    _id: `order-${order.id}`,
    type: 'order_placed',
    sub_type: isFirst ? 'new' : 'repeat',
    user_id: buyer.id,
    user_name: buyer.name,
    title: say(`${buyer.name} का ऑर्डर आया`, `An order from ${buyer.name}`),
    created_ts: order.placedAt,
    valid: isSold(order),
    backgroundImage: { url: icon(reader, 'basket', 'cream') },
    bottomLeftLabel: { is_connected_by_pz: customer?.isFromCompany, isFirstOrder: isFirst },
    ordered_with_current_pl: String(!isFirst),
    infoContainer: [
      { text: say('ऑर्डर: ', 'Order: '), value: rupees(payableOf(order)) },
      {
        text: say('कमीशन: ', 'Commission: '),
        value: rupees(commissionFrom(order)),
        valueColor: GREEN,
      },
    ],
    orderItemImages: lines.map((line) => productPictureAddress(origin, skuOf(line))),
    cart: lines.map((line) => {
      const { product_name_hi, product_name_en, product_image } = variantOf(skuOf(line), reader);
      const { quantity, price, mrp } = line;
      return { product_name_hi, product_name_en, product_image, quantity, price, mrp };
    }),
    buttonGroup: customer && {
      cta_text: say('धन्यवाद कहें', 'Say thanks'),
      ctaList: [chatWith(reader, customer, thanks)],
    },
    navigationParams: { screen: 'OrderDetails', params: { order_id: order.id } },
  } satisfies ShopUpdate;
}

function cashbackUpdate(reader: Shopper, customer: Customer): ShopUpdate[] {
  const { say, ledger } = reader;
  const held = ledger.open(cashback)[customer.id];
  if (!held?.amount) return [];
  const { amount, expiresAt } = held;
  const valid = expiresAt > now();
  const warnedAt = new Date(Date.parse(expiresAt) - CASHBACK_WARNING_DAYS * DAY_MS).toISOString();
  if (warnedAt > now()) return [];
  const reminder = say(
    `आपका ${rupees(amount)} का कैशबैक ख़त्म होने वाला है, आज ही ऑर्डर करें।`,
    `Your cashback of ${rupees(amount)} ends soon. Order today!`,
  );
  return [
    {
      ...about(customer),
      _id: `cashback-${customer.id}`,
      type: 'cashback_expiry',
      title: say(
        `${customer.name} का कैशबैक ख़त्म होने वाला है`,
        `The cashback of ${customer.name} ends soon`,
      ),
      created_ts: valid ? warnedAt : expiresAt,
      valid,
      expires_at: valid ? null : expiresAt,
      backgroundImage: { url: icon(reader, 'wallet', 'ice') },
      next_cb_expiry: { balance: amount, expires_at: expiresAt },
      buttonGroup: {
        cta_text: say('याद दिलाएं', 'Remind'),
        ctaList: [chatWith(reader, customer, reminder)],
      },
    },
  ];
}

/** For a customer who has looked into the customers' app, and had not ordered until then. */
function couponUpdate(reader: Shopper, customer: Customer, orders: Order[]): ShopUpdate[] {
  const { say } = reader;
  const { id, name, openedAppAt } = customer;
  const coupon = couponByCode(WELCOME_COUPON);
  if (!coupon || !openedAppAt) return [];
  if (orders.some(({ buyer, placedAt }) => buyer.id === id && placedAt < openedAppAt)) return [];
  const { coupon_title, coupon_description, valid_to } = couponRecord(coupon, coupon.from, say);
  const offer = say(
    `कूपन ${coupon.code} लगाएं: ${coupon_title}`,
    `Use the coupon ${coupon.code}: ${coupon_title}`,
  );
  const orderForThem = {
    cta_type: 'order',
    cta_value: 'pelorin-leader://open?app_screen=Customer',
    labelIcon: icon(reader, 'basket', 'rose'),
  };
  return [
    {
      ...about(customer),
      _id: `coupon-${id}`,
      type: 'app_opened',
      sub_type: 'new',
      title: say(`${name} ने ऐप खोला`, `${name} opened the app`),
      created_ts: openedAppAt,
      expires_at: valid_to,
      ordered_with_current_pl: 'false',
      backgroundImage: { url: icon(reader, 'gift', 'blush') },
      coupon: { title: coupon_title, coupon: coupon.code, coupon_description },
      infoContainer: [{ text: say('पहला ऑर्डर करवाएं', 'Get the first order') }],
      buttonGroup: {
        cta_text: say('कूपन भेजें या ऑर्डर करें', 'Send the coupon, or order'),
        ctaList: [chatWith(reader, customer, offer), orderForThem],
      },
    },
  ];
}

/** The newest first. */
export function updatesOf(reader: Shopper, phone: string): ShopUpdate[] {
  const customers = customersOf(reader.ledger, phone);
  // What she only delivers for the partner programme is no order of her own.
  const orders = ordersOf(reader.ledger, phone).filter(({ isPartnerOrder }) => !isPartnerOrder);
  const since = daysAgo(FEED_DAYS);
  const ofOrder = (order: Order) => {
    const customer = customers.find(({ id }) => id === order.buyer.id);
    const first = orders.findLast(({ buyer }) => buyer.id === order.buyer.id);
    return orderUpdate(reader, order, !!customer && first?.id === order.id, customer);
  };
  const updates: ShopUpdate[] = [
    ...orders.filter(({ placedAt }) => placedAt > since).map(ofOrder),
    ...customers.flatMap((customer) => cashbackUpdate(reader, customer)),
    ...customers.flatMap((customer) => couponUpdate(reader, customer, orders)),
  ];
  return updates
    .filter(({ created_ts = '' }) => created_ts > since)
    .sort((one, other) => (other.created_ts ?? '').localeCompare(one.created_ts ?? ''));
}
