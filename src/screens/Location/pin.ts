import { type Region, regionAround } from '@/components/ui/map/types';
import type { Coordinates } from '@/platform/location/types';

export type Pin = {
  /** What the confirm button saves. */
  point?: Coordinates;
  region?: Region;
  address: string;
  /** The point whose address is wanted; an answer for any other is dropped. */
  unnamed?: Coordinates;
};

export type PinEvent =
  | { type: 'located'; point: Coordinates }
  | { type: 'settled'; region: Region }
  | { type: 'picked'; point: Coordinates; name: string }
  | { type: 'named'; point: Coordinates; address: string };

export const NO_PIN: Pin = { address: '' };

const toTheMetre = ({ latitude, longitude }: Coordinates) =>
  `${latitude.toFixed(5)},${longitude.toFixed(5)}`;

export const standsAt = ({ point }: Pin, other: Coordinates) =>
  point !== undefined && toTheMetre(point) === toTheMetre(other);

const needsAddress = (pin: Pin, point: Coordinates) => !standsAt(pin, point) || !pin.address;

export function nextPin(pin: Pin, event: PinEvent): Pin {
  switch (event.type) {
    case 'located': {
      const { point } = event;
      const unnamed = needsAddress(pin, point) ? point : pin.unnamed;
      return { ...pin, point, region: regionAround(point), unnamed };
    }
    case 'settled': {
      const { latitude, longitude, latitudeDelta, longitudeDelta } = event.region;
      const point = { latitude, longitude };
      if (!needsAddress(pin, point)) return pin;
      const spans = {
        latitudeDelta: Math.abs(latitudeDelta),
        longitudeDelta: Math.abs(longitudeDelta),
      };
      return { ...pin, point, region: { ...point, ...spans }, unnamed: point };
    }
    case 'picked': {
      const { point, name } = event;
      return {
        point,
        region: regionAround(point),
        address: name,
        unnamed: name ? undefined : point,
      };
    }
    case 'named':
      return event.point === pin.unnamed ? { ...pin, address: event.address } : pin;
  }
}
