/*
 * Builds two sets of offers from the same source, the products in stock on which a customer saves
 * the most. `bestSavings` chooses them and `offerOf` turns each into a line of text and a picture,
 * in the reader's language. The group buys take the last size of each product and add an
 * invitation to share; the status offers take the first size and make tall pictures of it.
 */
import type {
  getAllGroupBuysv2,
  getAllOffersOnWa,
  GroupBuys,
  StatusOffers,
} from '../../src/api/pages';
import { rupees } from '../../src/api/records/money';
import { fullName, goodsOn, nameWithSize, type Sku } from '../catalogue/shelves';
import { stockOf, termsOf } from '../catalogue/terms';
import { pictureAddress, videoAddress } from '../media/addresses';
import type { Picture } from '../media/picture';
import { type Reader, readerOf } from '../neighbourhood/reader';
import { type ApiRoute, get } from '../operation';

/**
 * Sets the number of offers as well as their colours: a fourth colour would also bring a fourth
 * product.
 */
const GROUNDS = ['plum', 'saffron', 'sky'] as const;
const GROUP_BANNER = { width: 720, height: 432 };
const STATUS_BANNER = { width: 720, height: 260 };
const STATUS = { width: 540, height: 960 };

/** The three products in stock, among those sizes, on which a customer saves the most. */
function bestSavings({ ledger }: Reader, sizeAt: number): Sku[] {
  // Takes one size of each product: 0 is the first, -1 the last, and a product without it drops
  // out. Stock is checked before the cut to three, so a sold-out product makes room for the next
  // best. The sort works on the new array from `flatMap`, not on the shelves.
  return goodsOn('groceries')
    .filter(({ turn }) => turn === 0)
    .flatMap(({ skus }) => skus.at(sizeAt) ?? [])
    .filter((sku) => stockOf(ledger, sku) > 0)
    .sort((one, other) => termsOf(other).saving - termsOf(one).saving)
    .slice(0, GROUNDS.length);
}

/**
 * `place` is the position in the list and picks the ground, so it has to stay below the length of
 * `GROUNDS`: place 1 gives saffron.
 */
function offerOf(sku: Sku, place: number, { say }: Reader) {
  const { price, saving } = termsOf(sku);
  const name = say(nameWithSize(sku, 'hi'), nameWithSize(sku, 'en'));
  const [now, before] = [rupees(price), rupees(sku.mrp)];
  const terms = say(`${before} की जगह सिर्फ़ ${now}`, `Now ${now}, was ${before}`);
  const picture: Picture = {
    badge: say(`${rupees(saving)} की बचत`, `Save ${rupees(saving)}`),
    title: name,
    subtitle: terms,
    motif: sku.slug,
    colours: GROUNDS[place],
  };
  // The picture has no size yet, as each caller adds its own.
  return { line: `${name}: ${terms}`, picture };
}

function groupBuys(reader: Reader): GroupBuys {
  const { say, origin, leader } = reader;
  const invitation = say(
    'पड़ोसियों के साथ मिलकर बड़ा पैक लें, बाँटें और बचाएं।',
    'Buy the big pack with your neighbours, split it and save.',
  );
  return {
    pl_title: say('मिलकर खरीदें, ज़्यादा बचाएं', 'Buy together, save more'),
    items_width: GROUP_BANNER.width,
    items_height: GROUP_BANNER.height,
    list_items: bestSavings(reader, -1).map((sku, place) => {
      const { line, picture } = offerOf(sku, place, reader);
      // One address serves both for showing and for sharing, so customers get the picture that the
      // leader saw.
      const image = pictureAddress(origin, { ...picture, ...GROUP_BANNER });
      // The video goes with the third offer alone, place 2. If just two products are in stock,
      // their places are 0 and 1 and no offer has a video.
      return {
        gb_id: Number(sku.id),
        title_ref: fullName(sku.goods, 'en'),
        image_link: image,
        video_link: place === GROUNDS.length - 1 ? videoAddress(origin, 'portrait') : '',
        cta_text: say('डीटेल्स देखें', 'See details'),
        share_text: `${line}\n${invitation}\n${leader.record.app_share_app_link}`,
        share_image: image,
      };
    }),
  };
}

/**
 * The banner's size is spread twice, into the reply and into the picture, so the app lays out the
 * size that is drawn. The offers themselves are 540 by 960, the upright shape of a phone screen.
 */
function statusOffers(reader: Reader): StatusOffers {
  const { say, origin, leader } = reader;
  return {
    ...STATUS_BANNER,
    display_image: pictureAddress(origin, {
      ...STATUS_BANNER,
      title: say('आज के ऑफ़र\nस्टेटस पर लगाएं', 'Put offers on your status'),
      subtitle: say('एक टैप में सारे ग्राहकों तक', 'One tap reaches all'),
      motif: 'chat',
      colours: 'leaf',
    }),
    images: bestSavings(reader, 0).map((sku, place) =>
      pictureAddress(origin, { ...offerOf(sku, place, reader).picture, ...STATUS }),
    ),
    text: say('आज के ऑफ़र, मेरी दुकान पर:', "Today's offers in my shop:"),
    link: String(leader.record.app_share_app_link),
  };
}

export const offerRoutes: ApiRoute[] = [
  get<typeof getAllGroupBuysv2>('/leader/all-group-buys-v2').answer((call) =>
    groupBuys(readerOf(call)),
  ),
  get<typeof getAllOffersOnWa>('/leader/wa-statuses').answer((call) =>
    statusOffers(readerOf(call)),
  ),
];
