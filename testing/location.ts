/*
 * Puts the app on a phone with a chosen position and permission, by spying on the platform modules
 * that it asks, and reads from the outbox which events were recorded.
 */
import { deviceLocation } from '@/platform/location';
import { permissions } from '@/platform/permissions';
import type { PermissionAnswer } from '@/platform/permissions/types';

import { places } from '../service/neighbourhood/town';
import { outbox } from './outbox';

const pointOf = ({ lat, lng }: { lat: number; lng: number }) => ({ latitude: lat, longitude: lng });

export const SERVED = pointOf(places.sector14);
export const UNSERVED = pointOf(places.hopeCircus);

/** A phone at that point. Without `answers` to its requests, it has the permission already. */
export function phoneAt(point: typeof SERVED, ...answers: PermissionAnswer[]) {
  jest.spyOn(permissions, 'check').mockResolvedValue(answers.length === 0);
  // The reset drops answers left over from an earlier call, which would otherwise come first. With
  // one answer given, `check` says false and the first request gets that answer.
  const request = jest.spyOn(permissions, 'request').mockReset();
  answers.forEach((answer) => request.mockResolvedValueOnce(answer));
  return jest.spyOn(deviceLocation, 'getCurrentPosition').mockReset().mockResolvedValue(point);
}

export const eventNames = () => outbox('event').map(({ name }) => name);
