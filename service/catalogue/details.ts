/*
 * Builds the product page's record by adding pictures, badges, delivery day, texts and a share
 * message to the plain product record. Interface texts follow the reader's language through `say`,
 * while description, policy and poster titles are in Hindi. Suggestions are made separately, from
 * the goods of the same category.
 */
import type { LeaderUser } from '../../src/api/records/leader';
import type { ProductDetails } from '../../src/api/records/product';
import { deliveryDayOf, sayDay } from '../checkout/bill';
import { pictureAddress } from '../media/addresses';
import type { Picture } from '../media/picture';
import { RETURN_WINDOW_DAYS } from '../trade/orders';
import { productPictureAddress } from './pictures/routes';
import { productRecord, productTemplate, type Shopper } from './records';
import { fullName, goodsOn, type Sku } from './shelves';

/**
 * Counted after the product itself is taken out, so it can still fill all eight places.
 */
const MOST_SUGGESTIONS = 8;

/** The two characters, not a line break. */
const LINE_MARK = '\\n';

/**
 * Goes out as a single text joined by LINE_MARK, as the description does. The days come from the
 * constant for orders, so page and rule can't differ.
 */
const POLICY = [
  `डिलीवरी के ${RETURN_WINDOW_DAYS} दिन के अंदर सामान वापस कर सकते हैं।`,
  '* टूटा, ख़राब या ग़लत सामान मुफ़्त में बदला जाएगा',
  '* वापसी के समय पैकेट साथ में दें',
];

/**
 * The brand line is left out for goods without a brand, rather than left empty.
 */
const descriptionOf = ({ goods, size }: Sku) => [
  `${fullName(goods, 'hi')}, सीधे गोदाम से आपके मोहल्ले तक।`,
  `* पैक: ${size.hi}`,
  ...(goods.brand ? [`* ब्रांड: ${goods.brand.hi}`] : []),
  '* भेजने से पहले हर पैक की जांच होती है',
];

function picturesOf(sku: Sku, origin: string) {
  // The picture is spread last, so a poster can override the default motif or size.
  const poster = (picture: Picture) =>
    pictureAddress(origin, { motif: sku.slug, width: 640, height: 640, ...picture });
  // The product's own picture comes first, then a poster with its name and size, then one about
  // returns that differs between products only in its motif.
  return [
    productPictureAddress(origin, sku),
    poster({ title: fullName(sku.goods, 'hi'), subtitle: sku.size.hi, colours: 'cream' }),
    poster({ title: 'जांचा-परखा सामान', subtitle: 'पसंद न आए तो वापस करें', colours: 'mint' }),
  ].map((url) => ({ url }));
}

function badgesOf({ say, origin }: Shopper): ProductDetails['attributes'] {
  // Each row is motif, heading, text. The motif names the drawing for the icon, so it isn't
  // translated.
  const badges = [
    ['truck', say('डिलीवरी', 'Delivery'), say('मुफ़्त', 'Free')],
    ['rupee', say('पेमेंट', 'Payment'), say('कैश या ऑनलाइन', 'Cash or online')],
    ['basket', say('वापसी', 'Returns'), `${RETURN_WINDOW_DAYS} ${say('दिन तक', 'days')}`],
  ];
  // The ids are places counted from 1, so they change when the badges are reordered.
  return badges.map(([motif, text, sub_text], index) => ({
    id: index + 1,
    icon: pictureAddress(origin, { motif, colours: 'ice', width: 96, height: 96, inset: 6 }),
    text,
    sub_text,
  }));
}

export function productDetails(sku: Sku, shopper: Shopper, leader: LeaderUser): ProductDetails {
  const { say, origin } = shopper;
  // Its `product_status` also decides below whether the delivery day is shown.
  const record = productRecord(sku, shopper);
  // The suggestion cards fill the same template, each with its own slug.
  const link = `${leader.app_share_app_link ?? ''}?app_screen=ProductDetails&slug=__slug&channel=pl_product_share`;
  // The record is spread first, so the fields after it win over fields of the same name. The share
  // message has a real line break before its link, unlike the texts joined with LINE_MARK.
  return {
    ...record,
    images: picturesOf(sku, origin),
    attributes: badgesOf(shopper),
    deliverySchedule: {
      show: record.product_status === 'Active',
      deliveryText: say('डिलीवरी', 'Delivery'),
      deliveryDate: sayDay(say, deliveryDayOf(sku)),
      ifOrderedSchedule: say('आज ऑर्डर करने पर', 'If ordered today'),
    },
    product_description_hi: descriptionOf(sku).join(LINE_MARK),
    product_policy_hi: POLICY.join(LINE_MARK),
    shareSkuTemplate: `${productTemplate(say)}\n${link}`,
  };
}

/** Other products of the same category. */
export const suggestionsFor = ({ goods }: Sku) =>
  goodsOn(goods.shelfUrl.split('/')[0] ?? '')
    .filter(({ en }) => en !== goods.en)
    .slice(0, MOST_SUGGESTIONS);
