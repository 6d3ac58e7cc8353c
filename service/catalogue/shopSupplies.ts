/*
 * Offers a short fixed list of things a leader can buy for the shop, shaped as custom SKU records.
 * The list is constant and reads no stock, so its items are active at all times. Their ids lie
 * below the range that the catalogue counts up from, which keeps the two kinds apart.
 */
import type { CustomSkuRecord } from '../../src/api/records/product';
import { pictureAddress } from '../media/addresses';
import type { Picture } from '../media/picture';
import type { Shopper } from './records';

/**
 * The lines of `about` are joined with a backslash and an "n" as two characters, not with a real
 * line break.
 */
type Supply = Pick<Picture, 'motif' | 'colours'> & {
  id: string;
  hi: string;
  en: string;
  about: string[];
  price: number;
  mrp: number;
  most: number;
};

const SUPPLIES: Supply[] = [
  {
    id: '9001',
    hi: 'दुकान का बोर्ड, आपके नाम के साथ (3 × 2 फ़ुट)',
    en: 'Shop board with your name (3 × 2 ft)',
    about: ['गली में सबको दिखे कि यहां पेलोरिन की दुकान है।', '* धूप और बारिश में रंग नहीं उड़ता'],
    price: 199,
    mrp: 349,
    most: 2,
    motif: 'shop',
    colours: 'blush',
  },
  {
    id: '9002',
    hi: 'डिलीवरी की मज़बूत टोकरी',
    en: 'Sturdy delivery basket',
    about: ['एक चक्कर में कई घरों का सामान पहुंचाएं।', '* 15 किलो तक वज़न उठाती है'],
    price: 249,
    mrp: 399,
    most: 5,
    motif: 'basket',
    colours: 'mint',
  },
  {
    id: '9003',
    hi: 'ग्राहकों में बांटने के लिए 100 पर्चे',
    en: '100 leaflets for your customers',
    about: ['हर पर्चे पर आपकी दुकान का लिंक छपा है।', '* रंगीन, दोनों तरफ़ छपाई'],
    price: 79,
    mrp: 150,
    most: 10,
    motif: 'offer',
    colours: 'cream',
  },
];

/**
 * The id is compared as text, so 9001 and "9001" both find the board; an unknown id gives
 * undefined.
 */
export const supplyById = (id: unknown) => SUPPLIES.find((supply) => supply.id === String(id));

/** What a leader buys for the own shop. */
export const shopSupplies = ({ say, origin }: Shopper): CustomSkuRecord[] =>
  SUPPLIES.map(({ id, hi, en, about, price, mrp, most, motif, colours }) => ({
    sku_id: id,
    sku_type: 'SHOP_SUPPLY',
    slug: `shop-supply-${id}`,
    product_name_hi: hi,
    product_name_en: en,
    short_name_hi: hi,
    product_description_hi: about.join('\\n'),
    payable_amount: String(price),
    mrp: String(mrp),
    moq: most,
    product_status: 'Active',
    product_images: [pictureAddress(origin, { motif, colours, width: 400, height: 400 })],
    sku_cta_text: say('अभी खरीदें', 'Buy now'),
  }));
