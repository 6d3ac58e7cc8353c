import type { Id } from '../reply';
import type { Amount } from './money';
import type { Sparse } from './order';

/** What every opener knows of a customer. */
export type KnownCustomer = Sparse<{ user_id: Id; user_name: string; user_phone: string }>;

/** A row of the customer lists. */
export type TlUser = KnownCustomer &
  Sparse<{
    id: Id;
    is_new: boolean;
    /** Whatever is neither "UP" nor "NONE" is falling. */
    cx_trend: string;
    is_connected_by_pz: boolean;
    /** Only for a customer without the app. */
    app_share_link: string;
  }>;

export type TlUserPage = Sparse<{ data: TlUser[]; count: number }>;

/** A segment of the leader's customers. */
export type CustomerCohort = Sparse<{
  id: string;
  title: string;
  sub_title: string;
  num_cx: number | string;
  /** What the leader has earned from it. */
  sales: Amount;
  image: string;
  bg_colors: string[];
}>;

export const sizeOfCohort = ({ num_cx }: CustomerCohort) => Number.parseInt(String(num_cx), 10);

export type ProfileDetails = KnownCustomer &
  Sparse<{
    user_image: string;
    last_login: string;
    last_order_date: string;
    order_count: number | string;
    total_sale: Amount;
    total_commission: Amount;
    address: string;
  }>;

export type CustomerCart = Sparse<{
  user_id: Id;
  items: number;
  quantity: number;
  cart_total: Amount;
  cart_images: string[];
}>;

/** `type` holds a label for each value. */
export type SalesSeries = Sparse<{ type: string[]; total_sale: number[] }>;

export type TlUserProfile = Sparse<{
  user_name: string;
  profileDetails: ProfileDetails;
  cartdata: CustomerCart;
  saleData: SalesSeries[];
}>;
