import { addToCart, type LightCart, viewCartLite } from '@/api/cart';
import { createTlUser } from '@/api/customers';
import { bodyOf } from '@/api/outcome';
import type { Contact } from '@/api/records/contact';
import { countInCart } from '@/api/records/product';
import { type Id, recordsIn } from '@/api/reply';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { sendOnce } from '@/behaviour/sendOnce';
import { t } from '@/i18n';
import { showLongToast, showShortToast } from '@/platform/toast';

// Each gives nothing when it failed: the leader has then been told.

/** The customer as the service knows them. */
export async function createCustomer(name = '', phone = ''): Promise<Contact | undefined> {
  const userCreds = { priority: 1, user_id: phone, name, phone_number: phone };
  const created = await ifAccepted(createTlUser({ userCreds }));
  if (!created) return undefined;

  const { user_id, user_name, user_phone }: Partial<Contact> = created.body ?? {};
  if (user_id) return { user_id, user_name: user_name ?? name, user_phone: user_phone ?? phone };
  showShortToast(t('common/tryLater'));
  return undefined;
}

/** An accepted add can still come without a cart, or with an `error`. */
function readCart(body: LightCart | undefined): { cart?: LightCart } {
  showLongToast(body?.error);
  return { cart: Array.isArray(body?.result) ? body : undefined };
}

/** One unit more of the product. An add without an answer stands once the cart holds more than before. */
export async function addProduct(userId: Id, skuId: Id) {
  const countIn = (cart?: LightCart) => countInCart(recordsIn(cart?.result), skuId) ?? 0;
  const before = await ifAccepted(viewCartLite({ userId }));
  if (!before) return undefined;

  const added = await sendOnce(
    `${skuId} for ${userId}`,
    () => addToCart({ userId, quantity: 1, skuId }),
    async () => {
      const cart = bodyOf(await viewCartLite({ userId }));
      return countIn(cart) > countIn(before.body) && cart;
    },
  );
  return added && (added.found ? { cart: added.found } : readCart(added.body));
}
