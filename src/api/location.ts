import { get, post } from './client';
import { path } from './paths';
import type { LeaderUser } from './records/leader';

export type PlaceSuggestion = {
  place_id: string;
  description?: string;
  structured_formatting?: { main_text?: string; secondary_text?: string };
};

/** `heading` is the place's city. */
export type PlaceAddress = { formatted_address?: string; pincode?: string; heading?: string };

type ShopAddress = Pick<
  LeaderUser,
  'address1' | 'address2' | 'landmark' | 'pincode' | 'city' | 'lat' | 'lng'
> & { serviceability_radius?: number };

export const getLocationByZipCode = (pincode: string | number) =>
  get<{ city?: string; state?: string }>(path`leader/get-city-from-pincode/${pincode}`);

export const placesAutocomplete = (input: string) =>
  get<{ predictions?: PlaceSuggestion[] }>('leader/google-places/places-autocomplete', { input });

export const getLatLngByPlaceId = (placeid: string) =>
  get<{ result?: { geometry?: { location?: { lat: number; lng: number } } } }>(
    '/leader/google-places/address-from-placeid',
    { placeid },
  );

export const getAddressByLatLng = (lat: number, lng: number) =>
  get<{ results?: PlaceAddress[] }>('/leader/google-places/address-from-lat-lng', { lat, lng });

export const saveDeviceLocation = (position: { latitude: number; longitude: number }) =>
  post('/leader/profile/device-coords', { body: position, touches: [] });

/** The radius is in metres. */
export const getPLLocation = () => get<ShopAddress>('/leader/address');
