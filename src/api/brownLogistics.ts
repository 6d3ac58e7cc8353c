import { ORDER_STATE } from './changes';
import { get, post } from './client';
import { path } from './paths';
import type {
  AcceptedRequests,
  BrownLogisticsConfig,
  Decision,
  PendingRequests,
} from './records/brownLogistics';
import type { Id } from './reply';

export const gteBrownLogisticsConfig = () =>
  get<BrownLogisticsConfig>('/leader/brown-logistics/config');

export const getPendingRequests = () =>
  get<PendingRequests>('/leader/brown-logistics/all-pending-requests');

export const getAcceptedRequests = () =>
  get<AcceptedRequests>('/leader/brown-logistics/accepted-requests');

export const acceptRejectBrownLogisticsOrder = ({
  order_id = '',
  type,
}: {
  order_id?: Id;
  type: Decision;
}) =>
  post<{ success?: boolean }>(path`/leader/brown-logistics/${type}`, {
    body: { order_id },
    touches: ORDER_STATE,
  });

export const trackAction = (event_name: string) =>
  post('/leader/brown-logistics/track-action', { body: { event_name }, touches: [] });
