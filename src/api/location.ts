import { get, post } from './client';
import { path } from './paths';

export type PlaceSuggestion = {
  place_id: string;
  description?: string;
  structured_formatting?: { main_text?: string; secondary_text?: string };
};

/** `heading` is the place's city. */
export type PlaceAddress = { formatted_address?: string; pincode?: string; heading?: string };

export const getLocationByZipCode = (pincode: string | number) =>
  get<{ city?: string }>(path`leader/get-city-from-pincode/${pincode}`);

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
  post('/leader/profile/device-coords', position);

/** The radius is in metres. */
export const getPLLocation = () => get<{ serviceability_radius?: number }>('/leader/address');
