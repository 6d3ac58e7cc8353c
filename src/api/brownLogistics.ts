import { get, post } from './client';
import { path } from './paths';
import type { Id, OpenRecord } from './reply';

type Decision = { order_id?: Id; type: 'accept' | 'reject' };

export const gteBrownLogisticsConfig = () => get<OpenRecord>('/leader/brown-logistics/config');

export const getPendingRequests = () =>
  get<OpenRecord & { new_requests?: unknown }>('/leader/brown-logistics/all-pending-requests');

export const getAcceptedRequests = () =>
  get<OpenRecord & { to_be_delivered_orders?: unknown }>(
    '/leader/brown-logistics/accepted-requests',
  );

export const acceptRejectBrownLogisticsOrder = ({ order_id = '', type }: Decision) =>
  post<{ success?: boolean }>(path`/leader/brown-logistics/${type}`, { order_id });

export const trackAction = (event_name: string) =>
  post('/leader/brown-logistics/track-action', { event_name });
