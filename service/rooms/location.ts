/*
 * Answers questions about places and keeps the address of a leader's shop. The lookups by pincode,
 * typed text, place id and coordinates go through `lookUp`, need no sign-in and change nothing.
 * The device's coordinates and the sign-up address are written straight into the signed-in
 * leader's record, from which the address route reads them back. Input is checked before the
 * record is touched, so a refused request leaves it unchanged.
 */
import type {
  getAddressByLatLng,
  getLatLngByPlaceId,
  getLocationByZipCode,
  getPLLocation,
  placesAutocomplete,
  saveDeviceLocation,
} from '../../src/api/location';
import type { signUp } from '../../src/api/signIn';
import { sayTo } from '../neighbourhood/language';
import { leaderIfSignedIn, signedInLeader } from '../neighbourhood/sessions';
import {
  allPlaces,
  distanceText,
  locationFields,
  metresBetween,
  nearestPlace,
  placeOfPincode,
  type Point,
  regionOf,
  searchPlaces,
  SHOP_RADIUS_METRES,
} from '../neighbourhood/town';
import { type ApiRoute, get, post } from '../operation';
import { type Call, refuse } from '../router';
import { passAddressStep } from './earlyJourney';
import { requiredText, textOf } from './input';

const AT_A_PLACE_METRES = 100;
const SUGGESTIONS = 5;

/**
 * Reads a pair of coordinates or refuses the request. Missing or blank values become NaN, since
 * `Number('')` would give 0, a real point on the globe; a 0 that was really sent becomes the text
 * '0' and is accepted.
 */
function pointOf(latitude: unknown, longitude: unknown): Point {
  const degrees = (value: unknown) => Number(textOf(value) || NaN);
  const point = { lat: degrees(latitude), lng: degrees(longitude) };
  // NaN fails both comparisons, so unreadable input is refused here together with a latitude such
  // as 91.
  const isOnEarth = Math.abs(point.lat) <= 90 && Math.abs(point.lng) <= 180;
  return isOnEarth ? point : refuse(400, 'लोकेशन सही नहीं है');
}

function addressAt(point: Point) {
  const place = nearestPlace(point);
  const metres = metresBetween(point, place);
  // Up to 100 metres from the nearest place the address is just that place; at 101 the distance is
  // put in front of its name.
  const way = metres > AT_A_PLACE_METRES ? `${distanceText(metres)} from ` : '';
  return {
    formatted_address: `${way}${place.name}, ${regionOf(place)}`,
    pincode: place.pincode,
    heading: place.city,
  };
}

/**
 * Wraps a lookup as a route handler: query and path parameters are merged into one object, in
 * which the path wins if both have the same name.
 */
const lookUp =
  <Found>(answer: (asked: Record<string, string>) => Found) =>
  (call: Call) => {
    // The leader found is not used, as the answer does not depend on who asks.
    leaderIfSignedIn(call);
    return answer({ ...call.query, ...call.params });
  };

export const locationRoutes: ApiRoute[] = [
  get<typeof getLocationByZipCode>('/leader/get-city-from-pincode/:pincode').answer(
    lookUp(({ pincode }) => {
      // An unknown pincode is no error: city and state are simply left undefined.
      const place = placeOfPincode(pincode);
      return { city: place?.city, state: place?.state };
    }),
  ),

  get<typeof placesAutocomplete>('/leader/google-places/places-autocomplete').answer(
    lookUp(({ input = '' }) => ({
      predictions: searchPlaces(input)
        .slice(0, SUGGESTIONS)
        .map((place) => ({
          place_id: place.id,
          description: `${place.name}, ${regionOf(place)}`,
          structured_formatting: { main_text: place.name, secondary_text: regionOf(place) },
        })),
    })),
  ),

  get<typeof getLatLngByPlaceId>('/leader/google-places/address-from-placeid').answer(
    lookUp(({ placeid }) => {
      const { lat, lng } =
        allPlaces.find(({ id }) => id === placeid) ?? refuse(404, 'There is no such place.');
      return { result: { geometry: { location: { lat, lng } } } };
    }),
  ),

  get<typeof getAddressByLatLng>('/leader/google-places/address-from-lat-lng').answer(
    lookUp(({ lat, lng }) => ({
      results: [addressAt(pointOf(lat, lng))],
    })),
  ),

  post<typeof saveDeviceLocation>('/leader/profile/device-coords').answer((call) => {
    const { record } = signedInLeader(call);
    // `pointOf` runs before the assignment, so coordinates that are refused do not replace the
    // stored ones.
    Object.assign(record, locationFields(pointOf(call.body.latitude, call.body.longitude)));
    return { success: true };
  }),

  get<typeof getPLLocation>('/leader/address').answer((call) => {
    const { address1, address2, landmark, pincode, city, lat, lng } = signedInLeader(call).record;
    const serviceability_radius = SHOP_RADIUS_METRES;
    return { address1, address2, landmark, pincode, city, lat, lng, serviceability_radius };
  }),

  post<typeof signUp>('/leader/sign-up-team-leader').answer((call) => {
    const { record } = signedInLeader(call);
    const { body } = call;
    const say = sayTo(record);
    const address1 = requiredText(body.address1, say('कृपया पता भरें', 'Please fill in the address'));
    // A form without a pincode falls back to the one on record; either has to be exactly six
    // digits.
    const pincode = textOf(body.pincode) || textOf(record.pincode);
    if (!/^\d{6}$/.test(pincode)) refuse(400, say('पिनकोड सही नहीं है', 'The pincode is not valid'));

    const place = placeOfPincode(pincode);
    // For a known pincode its own city replaces whatever was typed. An unknown one is still
    // accepted, with the typed city or else the one on record, and the state stays as it was.
    const city = place?.city ?? (textOf(body.city) || record.city);
    Object.assign(record, {
      address1,
      address2: textOf(body.address2),
      landmark: textOf(body.landmark) || null,
      pincode,
      city,
      user_city: city,
      state: place?.state ?? record.state,
    });
    // Comes last, when the checks are passed and the address is in the record.
    passAddressStep(record);
    return { success: true };
  }),
];
