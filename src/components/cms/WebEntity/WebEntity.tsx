/*
 * Shows a web page at the height its entry gives, under a placeholder until it has loaded. The
 * settings text in `image_link` decides the address, whether that address is final, and whether
 * the page takes taps. A page that takes them talks back through `hear`, which sends events and
 * opens links; any other is covered by a touchable that follows the entry's own link.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { OTHER_EVENTS } from '@/analytics/eventGroups';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { WebFrame } from '@/components/ui/frames/WebFrame';
import { isWebAddress } from '@/components/ui/frames/WebFrame.types';
import { openLink } from '@/routes/openLink';
import { colors } from '@/theme/colors';

import type { WidgetProps } from '../types';
import { readPageMessage } from './pageMessages';
import { usePageSettings } from './usePageSettings';

/** A web page among the widgets. One that can't be loaded takes no room. */
export function WebEntity(entity: WidgetProps) {
  const { cms_item_id, title_ref } = entity;
  const { address, isFinal, takesTaps } = usePageSettings(entity.image_link ?? '');
  // Load results count only for the final address, while a refused frame fails at once. After
  // `failed` the frame is gone and nothing here sets another status, so the entry stays hidden
  // until it is mounted anew.
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading');
  if (status === 'failed') return null;

  // With `||` an empty `pl_title` falls back too, and two empty titles give `undefined`.
  const title = entity.pl_title || title_ref || undefined;
  const reportClick = () =>
    entity.trackEvent?.(OTHER_EVENTS.WEB_ENTITY_CLICKED, {
      cms_item_id,
      cms_title: title_ref ?? '',
    });

  // A message with both parts sends its event and opens its link, but reports no click: the page's
  // own event takes that place.
  function hear(text: string) {
    const { event, navigation } = readPageMessage(text);
    if (event) trackEvent(event.name, event.data);
    else if (navigation) reportClick();
    if (navigation) openLink(navigation.link, navigation.link_type);
  }

  function followOwnLink() {
    reportClick();
    openLink(entity.link, entity.link_type);
  }

  return (
    <View
      testID={`web-entity-${cms_item_id}`}
      style={{ height: Number(entity.image_dimension_height) || 0 }}
    >
      <WebFrame
        // A token found missing leaves the address as it is, yet only the second load counts.
        key={`${isFinal}`}
        url={address}
        title={title}
        runsScripts={takesTaps}
        onMessage={takesTaps ? hear : undefined}
        onLoad={() => isFinal && setStatus('loaded')}
        onError={() => isFinal && setStatus('failed')}
        onUnframed={() => setStatus('failed')}
      />
      {status === 'loading' && isWebAddress(address) && (
        <View testID="web-placeholder" style={styles.placeholder} />
      )}
      {!takesTaps && (
        <Touchable aria-label={title} onPress={followOwnLink} style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  placeholder: {
    ...StyleSheet.absoluteFill,
    borderRadius: 5,
    backgroundColor: colors.skeletonShape,
  },
});
