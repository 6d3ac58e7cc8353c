/*
 * Prepares the message template and the product link that a card shares, reading the leader's shop
 * link from the store.
 */
import type { CmsEntity } from '@/api/records/entity';
import type { ProductRecord } from '@/api/records/product';
import { productLink } from '@/components/product/shareMessage';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';

/** What a list gives each of its cards to share. */
export function useListSharing(templates: CmsEntity['shareSkuTemplates']) {
  const shopLink = useAppSelector((state) => selectUser(state).app_share_app_link);
  // The template is common to the list, but the link is built for each product from its slug.
  return (product: ProductRecord) => ({
    sharingTemplate: templates?.PL?.template ?? '',
    sharingLink: productLink(shopLink, product.slug),
  });
}
