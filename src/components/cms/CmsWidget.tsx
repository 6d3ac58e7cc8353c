import { NamedWidget } from './NamedWidget';
import { usePageRoute } from './pageRoute';
import type { WidgetProps } from './types';
import { widgetNameOf } from './widgetName';

/** Draws an entity that is in hand: a list item spread out, or the entity's own fields. */
export function CmsWidget(props: WidgetProps) {
  const { isRootRoute } = usePageRoute();
  const inputs = { ...props.data, ...props };
  const name = widgetNameOf({ ...inputs, type: props.type, isRoot: isRootRoute || props.isRoot });
  return <NamedWidget name={name} inputs={inputs} />;
}
