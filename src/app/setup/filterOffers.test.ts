import { filterOffers } from './filterOffers';

const offers = [
  { id: 1, promotion_type: 'tl' },
  { id: 2, promotion_type: 'Customer' },
  { id: 3, promotion_type: 'TL', is_shown_on_homepage: true },
  { id: 4, promotion_type: 'customer' },
];

test.each([
  ['tl', [1]],
  ['customer', [2, 4]],
  ['home-offers', [3]],
  ['others', [1, 2, 3, 4]],
])('the offers for "%s"', (kind, ids) => {
  expect(filterOffers(offers, kind)?.map(({ id }) => id)).toEqual(ids);
});

test('a missing list is empty, and a null one stays null', () => {
  expect([filterOffers(undefined, 'tl'), filterOffers(null, 'tl')]).toEqual([[], null]);
});
