/*
 * Reads the whole catalogue from a text file while the module loads, and keeps it in three shared
 * lists: the tree of shelves, the goods and the SKUs. `readShelves` follows the headings and hands
 * product lines to `addGoods`, once for each brand of the current shelf. Ids are counted up in
 * reading order, so a line inserted in the middle shifts the ids of what follows.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';

import { type Brand, BRANDS } from './brands';
import { readSize, type Size } from './sizes';

type Named = { hi: string; en: string };

/** A category, a sub-category or a product type. `url` is the path through all three. */
export type Shelf = Named & { id: number; url: string; shelves: Shelf[] };

export type Look = { shape: string; emblem?: string; colour?: string };

export type Goods = Named & {
  brand?: Brand;
  look: Look;
  shelfUrl: string;
  /**
   * How many goods of the same English name were read before: 0 for the first brand, 1 for the
   * next.
   */
  turn: number;
  skus: Sku[];
};

export type Sku = { id: string; slug: string; goods: Goods; size: Size; mrp: number };

const FIRST_SHELF_ID = 101;
const FIRST_SKU_ID = 40001;

export const categories: Shelf[] = [];
export const allGoods: Goods[] = [];
export const allSkus: Sku[] = [];

/**
 * Anything but a-z and 0-9 becomes a dash, so "Red Onion 1kg" gives "red-onion-1kg".
 */
const slugOf = (name: string) =>
  name
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

export const fullName = ({ brand, ...names }: Goods, language: keyof Named) =>
  brand ? `${brand[language]} ${names[language]}` : names[language];

export const nameWithSize = ({ goods, size }: Sku, language: keyof Named) =>
  `${fullName(goods, language)}, ${size[language]}`;

/**
 * `look` reads "shape emblem colour", and `sizes` reads "500g 40, 1kg 75", an amount and its MRP.
 * An amount that `readSize` does not know throws and stops the loading.
 */
function addGoods([hi = '', en = '', look = '', sizes = '']: string[], on: Shelf, brand?: Brand) {
  const [shape = '', emblem, colour] = look.split(' ');
  const skus: Sku[] = [];
  const turn = allGoods.filter((other) => other.en === en).length;
  // `skus` is still empty here and is filled below; goods and SKUs point at each other.
  const goods = { hi, en, brand, turn, look: { shape, emblem, colour }, shelfUrl: on.url, skus };
  for (const offer of sizes.split(', ')) {
    const [amount = '', mrp] = offer.split(' ');
    const id = String(FIRST_SKU_ID + allSkus.length);
    const slug = slugOf(`${fullName(goods, 'en')} ${amount}`);
    const sku = { id, slug, goods, size: readSize(amount), mrp: Number(mrp) };
    skus.push(sku);
    allSkus.push(sku);
  }
  allGoods.push(goods);
}

function readShelves(text: string) {
  const trail: Shelf[] = [];
  let brands: (Brand | undefined)[] = [];
  let id = FIRST_SHELF_ID;

  for (const line of text.split(/\r?\n/).filter((one) => one && !one.startsWith('//'))) {
    const depth = line.search(/[^#]/);
    const cells = line.slice(depth).trim().split(' | ');
    // Keeps just the ancestors: a "##" line cuts the trail to one shelf.
    if (depth > 0) trail.length = depth - 1;
    const above = trail.at(-1);
    if (depth === 0 && above) {
      brands.forEach((brand) => addGoods(cells, above, brand));
      // The brands take turns in leading a shelf.
      brands.push(brands.shift());
      continue;
    }
    const [hi = '', en = '', brandNames = ''] = cells;
    const url = above ? `${above.url}/${slugOf(en)}` : slugOf(en);
    const shelf = { id: id++, hi, en, url, shelves: [] };
    (above?.shelves ?? categories).push(shelf);
    trail.push(shelf);
    // These hold for the deeper shelves too, until the next heading of depth 2. A name unknown to
    // `BRANDS` gives undefined, and so goods without a brand.
    if (depth === 2) brands = brandNames.split(' ').map((name) => BRANDS[name]);
  }
}

readShelves(readFileSync(path.join(__dirname, 'shelves.txt'), 'utf8'));

export const skuById = (id: unknown) => allSkus.find((sku) => sku.id === String(id));

export const skuBySlug = (slug: string) => allSkus.find((sku) => sku.slug === slug);

/** Every product once, and only then the same again of the next brand. */
export const goodsOn = (url: string) =>
  allGoods
    .filter(({ shelfUrl }) => `${shelfUrl}/`.startsWith(`${url}/`))
    .sort((one, other) => one.turn - other.turn);
