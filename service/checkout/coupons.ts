/*
 * Keeps the table of coupons and turns an entry into a saving and into a record for the cart page.
 * A code leads to its entry through `couponByCode`, and `discountOn` alone decides what that entry
 * saves on a given goods value. `couponRecord` asks the same function whether the coupon applies,
 * so the flag and the saving cannot disagree.
 */
import type { CouponRecord } from '../../src/api/records/cartPage';
import { roundToPaise, rupees } from '../../src/api/records/money';
import { dayFromToday, endOf } from '../neighbourhood/days';
import type { Say, Words } from '../neighbourhood/language';

export const SMALLEST_ORDER = 99;

/**
 * The saving is `percent` of the goods, held down to `most`, once the goods reach `from`. A
 * percent of 100 makes it flat: PELO50 on goods for 99 takes the lesser of 99 and 50, so 50.
 */
export type Coupon = { code: string; title: Words; percent: number; most: number; from: number };

/**
 * The position here becomes the record's `id`, so an entry put in front of others renumbers them.
 */
export const COUPONS: Coupon[] = [
  {
    code: 'RASHAN15',
    title: ['महीने का राशन', 'The month’s groceries'],
    percent: 15,
    most: 300,
    from: 1499,
  },
  // Home promises it without a condition, so it holds from the smallest order on.
  {
    code: 'PELO50',
    title: ['सीधे ₹50 की छूट', 'A flat ₹50 off'],
    percent: 100,
    most: 50,
    from: SMALLEST_ORDER,
  },
  { code: 'BACHAT5', title: ['रोज़ की बचत', 'Everyday savings'], percent: 5, most: 30, from: 149 },
];

/**
 * Only the given code is put in capitals, so a code in the table must be in capitals to be found.
 */
export const couponByCode = (code = '') => COUPONS.find((one) => one.code === code.toUpperCase());

/** 0 while the goods are worth too little. */
export const discountOn = (goodsValue: number, { percent, most, from }: Coupon) =>
  goodsValue < from ? 0 : Math.min(most, roundToPaise((goodsValue * percent) / 100));

/**
 * Makes sense only below `from`: goods for 120 against BACHAT5 leave 149 - 120 = 29 to add, while
 * a fuller cart would give zero or less.
 */
export function sayWhatIsMissing(say: Say, goodsValue: number, { from }: Coupon) {
  const missing = rupees(from - goodsValue);
  return say(`इस कूपन के लिए ${missing} का सामान और जोड़ें`, `Add ${missing} more to use this coupon`);
}

/**
 * Expects the very object from `COUPONS`: `indexOf` compares by identity, so a copy would get the
 * id 0.
 */
export function couponRecord(coupon: Coupon, goodsValue: number, say: Say): CouponRecord {
  const [from, most] = [rupees(coupon.from), rupees(coupon.most)];
  const is_applicable = discountOn(goodsValue, coupon) > 0;
  return {
    id: COUPONS.indexOf(coupon) + 1,
    coupon_code: coupon.code,
    coupon_title: say(...coupon.title),
    coupon_description: say(`${from} या ज़्यादा के ऑर्डर पर`, `On orders of ${from} or more`),
    percentage_value: coupon.percent,
    max_value: coupon.most,
    valid_to: endOf(dayFromToday(30)),
    coupon_terms: [
      say(`कार्ट में कम से कम ${from} का सामान हो`, `The cart holds goods for at least ${from}`),
      say(`ज़्यादा से ज़्यादा ${most} की छूट`, `At most ${most} off`),
      say('एक ऑर्डर पर एक ही कूपन', 'One coupon for each order'),
    ],
    is_applicable,
    invitation_message: is_applicable ? '' : sayWhatIsMissing(say, goodsValue, coupon),
  };
}
