import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';

import { CmsWidget } from '@/components/CMS/CmsWidget';
import type { WidgetProps } from '@/components/CMS/types';

type Props = { entity: WidgetProps; canWait: boolean; trackEvent: WidgetProps['trackEvent'] };

/** A row that is still out of sight is drawn in slices between frames, not inside a scroll event. */
export function FeedRow({ entity, canWait, trackEvent }: Props) {
  const isDrawn = useDeferredValue(true, !canWait);

  if (!isDrawn) return <View style={styles.place} />;
  return <CmsWidget {...entity} id={entity.cms_item_id} trackEvent={trackEvent} />;
}

const styles = StyleSheet.create({ place: { height: 300 } });
