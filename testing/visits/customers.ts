/*
 * Gives the customer screens fixed params; the profile and the order list share one customer, so
 * they show the same person.
 */
import type { Visits } from './types';

const user = { user_id: 70004, user_name: 'सीमा यादव' };

export const customerVisits: Visits = {
  CustomerSegmentList: { params: { cohort_id: 'champs' } },
  CustomerProfile: { params: { user, fetchProfile: true } },
  UsersOrderList: { params: { user } },
  PzoCxLocationMapView: { params: { latitude: '28.4621', longitude: '77.0301' } },
};
