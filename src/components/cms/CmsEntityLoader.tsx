import type { ReactElement } from 'react';

import { recordOf } from '@/api/outcome';
import { getCMSEntityById } from '@/api/pages';
import type { CmsEntity } from '@/api/records/entity';
import { ProductCardSkeletons } from '@/components/product/ProductCardSkeleton';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';

import { LoadedPage, usePageLoad } from './LoadedPage';
import { NamedWidget } from './NamedWidget';
import { usePageRoute } from './pageRoute';
import { loadWidgets } from './registry';
import type { WidgetProps } from './types';
import { widgetNameOf } from './widgetName';

type Props = WidgetProps & {
  /** For a loader that is the screen's whole content: it shows a spinner, and its failure. */
  fillsScreen?: boolean;
  /** The screen has a header of its own, and with it the way back. */
  underHeader?: boolean;
  /** Stands in the entity's place while it is on its way. */
  placeholder?: ReactElement;
};

const ONLY_IN_HAND = ['SELF_ORDER_BANNER_ONLY', 'RRD_OVERVIEW', 'PL_TASKS_BANNER'];

/** The entity chooses the widget; the widget sees the caller's inputs, `type` among them. */
function LoadedEntity({ entity, given }: { entity: CmsEntity; given: WidgetProps }) {
  const { routeName, isRootRoute } = usePageRoute();
  const { type, allow_fullscreen } = entity;
  const inputs = { ...entity, ...given, fromCart: given.fromCart ?? false, routeName };
  if (ONLY_IN_HAND.includes(type ?? '')) return null;
  const name = widgetNameOf({ ...inputs, type, allow_fullscreen, isRoot: isRootRoute });
  return <NamedWidget name={name} inputs={inputs} />;
}

function Loader({ fillsScreen, underHeader, placeholder, isRoot: _, ...given }: Props) {
  const { isRootRoute } = usePageRoute();
  const load = usePageLoad(async () => {
    const request = { id: given.id ?? '', limit: given.item_limit, root: isRootRoute };
    const [reply] = await Promise.all([getCMSEntityById(request), loadWidgets()]);
    return recordOf(reply);
  });
  const draw = (entity: CmsEntity) => <LoadedEntity entity={entity} given={given} />;

  if (fillsScreen)
    return (
      <LoadedPage load={load} underHeader={underHeader}>
        {draw}
      </LoadedPage>
    );
  if (load.data) return draw(load.data);
  if (placeholder && load.isLoading) return placeholder;
  if (given.type !== 'SKU_LIST') return null;
  return load.hasFailed ? (
    <FailedLoad compact onRetry={load.reload} />
  ) : (
    <ProductCardSkeletons count={3} />
  );
}

/** Fetches an entity by its id, once, and draws it. Nothing is kept for the next loader. */
export function CmsEntityLoader(props: Props) {
  return <Loader key={props.id} {...props} />;
}
