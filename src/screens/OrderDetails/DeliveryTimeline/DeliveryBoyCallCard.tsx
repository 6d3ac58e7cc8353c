/*
 * Shows the heading and name of a person tied to an order state, with a button that phones them.
 * The person comes from the state's info, while the ids, city and amount for the event come from
 * the shared timeline context. It must therefore be rendered inside the provider.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { ORDER_TRACKING } from '@/analytics/eventGroups';
import type { OrderStateInfo } from '@/api/records/orderStates';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { dial } from '@/platform/dialler';
import { colors } from '@/theme/colors';

import { useTimeLineContext } from './useTimeline';

export function DeliveryBoyCallCard({ info }: { info: OrderStateInfo }) {
  const t = useT();
  const { who, city, amount } = useTimeLineContext().facts;
  // The data can also be plain text, which leaves no person. Since typeof null is 'object' too,
  // person may be null, hence the optional chaining wherever it is read.
  const person = typeof info.data === 'object' ? info.data : undefined;

  function call() {
    // Reported before dialling, so the event counts presses and not calls that went through.
    trackEvent(ORDER_TRACKING.DB_CALL_BUTTON_CLICKED, { ...who, city, amount });
    void dial(person?.phone_number);
  }

  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <Typography variant="caption_2">{info.heading}</Typography>
        <Typography variant="caption_1">{person?.full_name}</Typography>
      </View>
      <IconButton
        name="phone"
        filled
        color={colors.plain_green}
        label={t('common/call')}
        style={styles.call}
        onPress={call}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.rightAnswerBorder,
    backgroundColor: colors.rightAnswerTint,
  },
  texts: { flex: 1 },
  call: {
    width: 52,
    height: 52,
    borderRadius: 26,
    backgroundColor: colors.white,
    boxShadow: `0 1px 4px ${colors.lighterBlack}`,
  },
});
