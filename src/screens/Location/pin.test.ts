import { regionAround } from '@/components/ui/map/types';

import { nextPin, NO_PIN } from './pin';

const here = { latitude: 28.4733, longitude: 77.0452 };
const picked = nextPin(NO_PIN, { type: 'picked', point: here, name: 'Sector 14' });
const settledAt = (latitude: number, pin = picked) =>
  nextPin(pin, { type: 'settled', region: regionAround({ ...here, latitude }) });

test('a picked name survives the map settling on it, but not a move of a metre', () => {
  expect(settledAt(28.473304)).toBe(picked);
  expect(settledAt(28.47331).unnamed).toEqual({ ...here, latitude: 28.47331 });
});

test('the same point is looked up while it has no address', () => {
  expect(settledAt(here.latitude, { point: here, address: '' }).unnamed).toEqual(here);
});

test('an address that arrives after the next move or pick is dropped', () => {
  const moved = settledAt(28.5);
  const late = { type: 'named', point: moved.unnamed!, address: 'Late' } as const;

  expect(nextPin(moved, late).address).toBe('Late');
  expect(nextPin(settledAt(28.6, moved), late).address).toBe('Sector 14');
  const pickedAgain = nextPin(moved, { type: 'picked', point: here, name: 'Sadar' });
  expect(nextPin(pickedAgain, late).address).toBe('Sadar');
});
