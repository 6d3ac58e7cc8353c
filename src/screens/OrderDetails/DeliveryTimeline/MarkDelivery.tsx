/*
 * Offers a tick box and a submit button that marks the order as delivered. The tick is local and
 * merely unlocks the button, while the marking itself runs through the timeline context.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/buttons/Button';
import { CheckRow } from '@/components/ui/forms/CheckRow';
import { useT } from '@/i18n';
import { variants } from '@/theme/typography';

import { useTimeLineContext } from './useTimeline';

const TEXTS = 'screens/OrderDetails/DeliveryTimeline/View/TimeLineItem/InfoContainer/MarkDelivery';

export function MarkDelivery() {
  const t = useT();
  // This busy flag is the marking's own. It is separate from isPosting, which covers reports and
  // action calls.
  const { markDeliveryLoading, handleMarkDeliveryToCx } = useTimeLineContext();
  // While the timeline shows its spinner this row is unmounted, so it comes back unticked.
  const [isTicked, setTicked] = useState(false);

  return (
    <View style={styles.row}>
      <CheckRow
        checked={isTicked}
        onToggle={() => setTicked(!isTicked)}
        label={t(`${TEXTS}/markDelivery`)}
        labelStyle={isTicked && variants.body_text_4}
        style={styles.tick}
      />
      <Button
        btnText={t(`${TEXTS}/submit`)}
        buttonWidth={110}
        height={44}
        borderRadius={10}
        fontSize={14}
        disabled={!isTicked}
        isSubmitting={markDeliveryLoading}
        onPress={handleMarkDeliveryToCx}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8 },
  tick: { flex: 1 },
});
