import { addToCart, type LightCart } from '@/api/cart';
import { createTlUser } from '@/api/customers';
import type { Contact } from '@/api/records/contact';
import type { Id } from '@/api/reply';
import { ifAccepted } from '@/behaviour/ifAccepted';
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

/** One unit more of the product. An accepted add can still come without a cart, or with an `error`. */
export async function addProduct(userId: Id, skuId: Id): Promise<{ cart?: LightCart } | undefined> {
  const added = await ifAccepted(addToCart({ userId, quantity: 1, skuId }));
  if (!added) return undefined;
  showLongToast(added.body?.error);
  return { cart: Array.isArray(added.body?.result) ? added.body : undefined };
}
