/*
 * Serves the product pictures and offer symbols, and builds the addresses that records use for
 * them. The address helpers and the routes spell the same paths separately, so they must change
 * together.
 */
import { oval } from '../../media/pens';
import { printed } from '../../media/printed';
import { get, refuse, type Route } from '../../router';
import type { Sku } from '../shelves';
import { drawProduct, LETTERING } from './drawProduct';
import { OFFER_SYMBOLS } from './packs';

type OfferSymbol = keyof typeof OFFER_SYMBOLS;

export const productPictureAddress = (origin: string, { slug }: Sku) =>
  `${origin}/media/products/${slug}.webp`;

export const offerSymbolAddress = (origin: string, symbol: OfferSymbol) =>
  `${origin}/media/offers/${symbol}.webp`;

const FRAME = `<svg xmlns="http://www.w3.org/2000/svg" width="320" height="320" viewBox="0 0 100 100" ${LETTERING}>`;

const GROUND = oval(50, 94, 40, 3.5, 'rgba(0,0,0,.09)');

/**
 * An undefined drawing is answered with 404, but an empty list counts as a drawing and gives just
 * the frame and ground.
 */
const picture = (drawing: string[] | undefined, ground = '') =>
  drawing
    ? printed(`${FRAME}${ground}${drawing.join('')}</svg>`)
    : refuse(404, 'There is no such picture.');

export const productPictureRoutes: Route[] = [
  get('/media/products/:slug.webp', ({ params }) =>
    picture(drawProduct(params.slug ?? ''), GROUND),
  ),
  ...Object.entries(OFFER_SYMBOLS).map(([name, drawing]) =>
    get(`/media/offers/${name}.webp`, () => picture(drawing)),
  ),
];
