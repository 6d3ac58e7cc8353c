/*
 * Describes the cart page as a list of sections, each marked by its `type`, and answers questions
 * about it. `sectionOf` picks a section, `groupsOf` takes the delivery groups out of one, and
 * `linesOf` flattens those into single lines. The checks for an empty cart and for large items
 * build on these, so they all depend on the `cartItemsByEdd` section.
 */
import { type Id, recordsIn } from '../reply';
import type { CmsEntityType } from './entity';
import type { Amount } from './money';
import type { ProductVariant } from './product';

/**
 * Holds two kinds of values: the names of sections, and the sizes that `isLarge` compares with
 * `item_size`. Without `as const` the values would be plain strings, and `sectionOf` would not
 * accept them as a type.
 */
export const CartSectionKeys = {
  SHIPPING_DETAILS: 'shippingDetails',
  LARGE_APPLIANCES: 'LARGE_APPLIANCES',
  CART_ITEMS_BY_EDD: 'cartItemsByEdd',
  LARGE: 'LARGE',
} as const;

export type CartPageLine = ProductVariant & { item_size?: string | null };

/** The fields of each type of section. Amounts come as the texts that are shown. */
type SectionFields = {
  cart_cms: { cms_id?: Id; cms_type?: CmsEntityType };
  applyCouponCode: {
    total?: Amount;
    applied_coupon_code?: string | null;
    is_coupon_valid?: boolean;
    /** The call to action, or the verdict on the applied coupon. */
    text?: string;
  };
  paymentOptionsV2: {
    title?: string;
    items?: { payment_method?: string; partner_name?: string; sub_text?: string; icon?: string }[];
    default_method?: string;
  };
  /** The lines, grouped by their expected delivery date. */
  cartItemsByEdd: { items?: { title?: string; items?: CartPageLine[] }[] };
  useWalletBalance: {
    show?: boolean;
    checked?: boolean;
    use_wallet_balance_text_template?: string;
    wallet_balance_text?: string;
    wallet_balance?: string;
  };
  billingDetails: {
    title?: string;
    items?: { text?: string; amount?: string; amountGreen?: boolean; borderTop?: boolean }[];
  };
  shippingDetails: { title?: string; name?: string; address?: string; subText?: string };
  redBottomStrip: {
    title?: string;
    subTitle?: string;
    amount?: string;
    amountStrikeThrough?: string;
    ctaText?: string;
    minCartWarning?: { show?: boolean; icon?: string; text?: string };
  };
  oosProducts: { icon?: string; title?: string; items?: ProductVariant[] };
};

type SectionType = keyof SectionFields;

/**
 * Builds one object type for each key of `SectionFields` and joins them into a union, so testing
 * `type` also narrows the other fields. A new section needs an entry there and nothing here.
 */
export type CartPageSection<Type extends SectionType = SectionType> = {
  [One in Type]: { type: One } & SectionFields[One];
}[Type];

export type CartPage = {
  header?: { title?: string };
  expectedCommission?: number;
  showOosWarning?: boolean;
  /** What the out-of-stock sheet shows. */
  oosPage?: CartPageSection[];
  cartPage?: CartPageSection[];
};

export type CouponRecord = {
  id?: Id;
  coupon_title?: string;
  coupon_description?: string;
  coupon_code?: string;
  percentage_value?: Amount;
  /** The most that it takes off, in rupees. */
  max_value?: Amount;
  valid_to?: string;
  coupon_terms?: string[];
  is_applicable?: boolean;
  /** Why it can't be applied yet. */
  invitation_message?: string;
};

/**
 * The cast is needed because `find` doesn't narrow by this comparison. If a type occurs twice, the
 * first one wins.
 */
export const sectionOf = <Type extends SectionType>(
  sections: CartPageSection[] | undefined,
  type: Type,
) => recordsIn(sections).find((one) => one.type === type) as CartPageSection<Type> | undefined;

/**
 * A page without the section yields no groups instead of failing.
 */
const groupsOf = ({ cartPage }: CartPage) =>
  recordsIn(sectionOf(cartPage, CartSectionKeys.CART_ITEMS_BY_EDD)?.items);

/**
 * Keeps the order of the page: groups with 2 lines and 1 line give 3 lines.
 */
export const linesOf = (page: CartPage) =>
  groupsOf(page).flatMap((group) => recordsIn(group.items));

/**
 * A page with no sections at all doesn't count as empty, since it tells nothing about the cart. A
 * group without lines still counts as content, so this can be false while `linesOf` returns
 * nothing.
 */
export const isCartEmpty = (page: CartPage) =>
  recordsIn(page.cartPage).length > 0 && groupsOf(page).length === 0;

/**
 * A line with a null or missing size isn't large.
 */
const isLarge = ({ item_size }: CartPageLine) =>
  item_size === CartSectionKeys.LARGE || item_size === CartSectionKeys.LARGE_APPLIANCES;

/**
 * False for a cart without lines.
 */
export const holdsLargeItem = (page: CartPage) => linesOf(page).some(isLarge);
