/**
 * Knows the places of the service and answers questions of geography about them. Every place comes
 * from one fixed table, which is searched by nearest point, by pincode or by typed words.
 * Distances all go through metresBetween, which also decides whether a point lies within the
 * warehouse's served radius. locationFields joins both: it names a shop's point after the nearest
 * place and notes whether goods reach it.
 */
export type Point = { lat: number; lng: number };

export type Place = Point & {
  id: string;
  name: string;
  nameHi: string;
  city: string;
  state: string;
  pincode: string;
};

/** Goods leave from here, as far as the served radius reaches. */
const WAREHOUSE: Point = { lat: 28.4595, lng: 77.0266 };
const SERVED_RADIUS_METRES = 45_000;

/** How far around the shop a leader delivers. */
export const SHOP_RADIUS_METRES = 400;

const EARTH_RADIUS_METRES = 6_371_000;

/**
 * City and state are fixed first, so a row of the table gives only what differs. The id joins name
 * and city, as in 'sadar-bazar-gurugram', so two places in one city must not share a name.
 */
const inCity =
  (city: string, state: string) =>
  (name: string, nameHi: string, pincode: string, lat: number, lng: number): Place => ({
    id: `${name} ${city}`.toLowerCase().replaceAll(' ', '-'),
    name,
    nameHi,
    city,
    state,
    pincode,
    lat,
    lng,
  });

const gurugram = inCity('Gurugram', 'Haryana');
const delhi = inCity('New Delhi', 'Delhi');
const alwar = inCity('Alwar', 'Rajasthan');
const jaipur = inCity('Jaipur', 'Rajasthan');

/**
 * The order counts: placeOfPincode returns the first match, and nearestPlace keeps the earlier
 * place on a tie. `satisfies` checks the entries but keeps their keys, so a misspelt key fails to
 * compile.
 */
export const places = {
  sadarBazar: gurugram('Sadar Bazar', 'सदर बाज़ार', '122001', 28.4613, 77.0297),
  jacobpura: gurugram('Jacobpura', 'जैकबपुरा', '122001', 28.4641, 77.0281),
  arjunNagar: gurugram('Arjun Nagar', 'अर्जुन नगर', '122001', 28.4604, 77.0195),
  newColony: gurugram('New Colony', 'न्यू कॉलोनी', '122001', 28.4662, 77.0172),
  shivajiNagar: gurugram('Shivaji Nagar', 'शिवाजी नगर', '122001', 28.4528, 77.0247),
  sector14: gurugram('Sector 14', 'सेक्टर 14', '122001', 28.4733, 77.0452),
  sector4: gurugram('Sector 4', 'सेक्टर 4', '122006', 28.4751, 77.0104),
  laxmanVihar: gurugram('Laxman Vihar', 'लक्ष्मण विहार', '122006', 28.4823, 77.0076),
  palamVihar: gurugram('Palam Vihar', 'पालम विहार', '122017', 28.5092, 77.0319),
  chakkarpur: gurugram('Chakkarpur', 'चक्करपुर', '122002', 28.4735, 77.0878),
  sector56: gurugram('Sector 56', 'सेक्टर 56', '122011', 28.4243, 77.0997),
  badshahpur: gurugram('Badshahpur', 'बादशाहपुर', '122101', 28.3932, 77.0484),
  najafgarh: delhi('Najafgarh', 'नजफ़गढ़', '110043', 28.609, 76.9855),
  uttamNagar: delhi('Uttam Nagar', 'उत्तम नगर', '110059', 28.6219, 77.0557),
  connaughtPlace: delhi('Connaught Place', 'कनॉट प्लेस', '110001', 28.6315, 77.2167),
  hopeCircus: alwar('Hope Circus', 'होप सर्कस', '301001', 27.5665, 76.6071),
  johariBazar: jaipur('Johari Bazar', 'जौहरी बाज़ार', '302003', 26.9196, 75.8267),
} satisfies Record<string, Place>;

export const allPlaces: Place[] = Object.values(places);

/**
 * Great-circle distance by the haversine formula, from points in degrees. One degree of latitude
 * comes to about 111 km.
 */
export function metresBetween(from: Point, to: Point) {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const haversine = (degrees: number) => Math.sin(radians(degrees) / 2) ** 2;
  const spread =
    haversine(to.lat - from.lat) +
    Math.cos(radians(from.lat)) * Math.cos(radians(to.lat)) * haversine(to.lng - from.lng);
  return 2 * EARTH_RADIUS_METRES * Math.asin(Math.sqrt(spread));
}

/**
 * Below 995 it rounds to ten metres, from there to a tenth of a kilometre: 994 gives '990 m', 995
 * gives '1 km', 1240 gives '1.2 km'. With a limit of 1000, 995 would read '1000 m'.
 */
export const distanceText = (metres: number) =>
  metres < 995 ? `${Math.round(metres / 10) * 10} m` : `${Number((metres / 1000).toFixed(1))} km`;

const isServed = (point: Point) => metresBetween(WAREHOUSE, point) <= SERVED_RADIUS_METRES;

/**
 * No distance is too far: a point outside the served radius still gets a place.
 */
export const nearestPlace = (point: Point) =>
  allPlaces.reduce((best, place) =>
    metresBetween(point, place) < metresBetween(point, best) ? place : best,
  );

/**
 * Six places share 122001, and Sadar Bazar stands for them all. A number matches too, and an
 * unknown pincode gives undefined.
 */
export const placeOfPincode = (pincode: unknown) =>
  allPlaces.find((place) => place.pincode === String(pincode));

export const regionOf = ({ city, state, pincode }: Place) => `${city}, ${state} ${pincode}`;

/** The places in whose name, city or pincode every word of the text begins a word. */
export function searchPlaces(text: string) {
  const wordsOf = (line: string) => line.toLowerCase().match(/[^\s,]+/g) ?? [];
  const typed = wordsOf(text);
  // Without this, a blank text would match every place, since `every` is true of an empty list.
  if (typed.length === 0) return [];
  return allPlaces.filter((place) => {
    const known = wordsOf(`${place.name} ${place.nameHi} ${regionOf(place)}`);
    // 'sec gur' finds the three Gurugram sectors, as 'sector' and 'gurugram' begin that way; the
    // order of the typed words is free.
    return typed.every((start) => known.some((word) => word.startsWith(start)));
  });
}

/** What a leader's record says about a shop at this point. */
export function locationFields({ lat, lng }: Point) {
  // The coordinates stay the shop's own; only pincode, city and state are borrowed from the
  // nearest place. In device_location_geog longitude comes first, as in GeoJSON.
  const { pincode, city, state } = nearestPlace({ lat, lng });
  return {
    lat,
    lng,
    pincode,
    city,
    state,
    device_location_geog: { type: 'Point', coordinates: [lng, lat] },
    is_serviceable: isServed({ lat, lng }),
  };
}
