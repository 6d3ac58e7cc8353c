import type { Id, OpenRecord } from '@/api/reply';

export type CustomersParams = {
  Customer: { sku_id: Id; fromCustomer: boolean };
  AddCustomer: { fromCustomer: boolean; sku_id: Id | false };
  CustomerProfile: { user: OpenRecord; user_id: Id; fetchProfile: boolean };
  UsersOrderList: {
    user: OpenRecord;
    date: string;
    subHeaderTitle: string;
    eventProps: OpenRecord;
  };
};
