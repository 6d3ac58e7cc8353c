/*
 * Types the parameters of the customer routes, from plain ids and flags up to whole customer
 * records.
 */
import type { KnownCustomer } from '@/api/records/customer';
import type { Id, OpenRecord } from '@/api/reply';

export type CustomersParams = {
  Customer: { sku_id: Id; fromCustomer: boolean };
  /**
   * `sku_id` can be `false` as well as an id, so check it before using it as one.
   */
  AddCustomer: { fromCustomer: boolean; sku_id: Id | false };
  CustomerSegmentList: { cohort_id: string };
  CustomerProfile: { user: KnownCustomer; user_id: Id; fetchProfile: boolean };
  UsersOrderList: {
    user: KnownCustomer;
    date: string;
    subHeaderTitle: string;
    eventProps: OpenRecord;
  };
  PzoCxLocationMapView: { latitude: number; longitude: number };
};
