/*
 * Shows a card whose texts, colours and buttons come from the order's data, and acts on a press by
 * the button's key. A delivery press only opens a question, and the marking starts when that
 * question calls back. A return press leaves for another screen instead. The marking object comes
 * from the parent, so its busy flag also covers a marking started elsewhere with the same object.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { FULL_ORDER_RETURN_RTO, ORDER_TRACKING } from '@/analytics/eventGroups';
import type { CxDeliveryCard, MarkingButton } from '@/api/records/orderDetails';
import { recordsIn } from '@/api/reply';
import { ServiceQuestion } from '@/components/orders/ServiceQuestion';
import { Button } from '@/components/ui/buttons/Button';
import { Typography } from '@/components/ui/text/Typography';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { colors } from '@/theme/colors';
import { fontFamily, type Variant } from '@/theme/typography';

import type { Marking } from './useMarking';

type LineProps = { variant: Variant; text?: string | null; color?: string | null };

function Line({ variant, text, color }: LineProps) {
  // An empty, null or missing text renders nothing, so the card's gap is not spent on a blank
  // line.
  if (!text) return null;
  // React Native skips the false left by a failed variant test. The colour uses || and not ??, so
  // an empty string falls back to mediumBlack as well.
  const look = [variant === 'subtitle_16' && styles.bold, { color: color || colors.mediumBlack }];
  return (
    <Typography variant={variant} style={look}>
      {text}
    </Typography>
  );
}

type Props = {
  headerCard: CxDeliveryCard;
  order_id: string;
  marking: Marking;
  onMarked: () => void;
};

export function DeliveryMarkingCard({ headerCard: card, order_id, marking, onMarked }: Props) {
  const { navigate } = useAppNavigation();
  const { id, city } = useAppSelector(selectUser);
  const [isAsking, setAsking] = useState(false);
  const buttons = recordsIn(card.buttons);

  // Keys other than the two below do nothing and send no event.
  function press({ key }: MarkingButton) {
    const report = (marking_type: string) =>
      trackEvent(FULL_ORDER_RETURN_RTO.MARKING_CTA_CLICKED, {
        order_id,
        card_type: 'Delivery',
        marking_type,
      });

    // This comes before the events, so a press during a marking is neither reported nor acted on.
    // Only the delivery button shows the busy state, so the return button depends on this check.
    if (marking.isBusy) return;
    if (key === 'cx_delivery') {
      report('delivery');
      // Nothing is marked yet: the question's onPress runs mark, and setShowModal closes it
      // whatever value it is given.
      setAsking(true);
    } else if (key === 'cx_rto') {
      report('Return_RTO');
      navigate('ReturnCompleteOrder', { order_id, goBackScreenName: 'OrderDetails' });
    }
  }

  // Only the callback holds the follow-up work: it tells the parent first, then sends the event.
  // The void operator drops the result, so nothing here waits for the marking.
  const mark = () =>
    void marking.mark(() => {
      onMarked();
      trackEvent(ORDER_TRACKING.DELIVERY_MARKED_BY_PL, { order_id, id, city });
    });

  return (
    <View style={styles.card}>
      <Line
        variant="title_18"
        text={card.heading}
        color={card.heading_color || colors.plain_green}
      />
      <Line variant="subtitle_16" text={card.subHeading} color={card.subHeading_color} />
      <Line variant="body_text_3" text={card.message} color={card.message_color} />
      {buttons.length > 0 && (
        <View style={styles.buttons}>
          {buttons.map((button, index) => (
            <Button
              key={index}
              btnText={button.cta ?? ''}
              textColor={button.textColor ?? undefined}
              buttonColor={button.backgroundColor ?? undefined}
              buttonWidth="100%"
              borderRadius={10}
              containerStyle={styles.button}
              isSubmitting={marking.isBusy && button.key === 'cx_delivery'}
              onPress={() => press(button)}
            />
          ))}
        </View>
      )}
      <ServiceQuestion
        visible={isAsking}
        heading={card.deliver_to_cx_modal?.heading}
        message={card.deliver_to_cx_modal?.message}
        buttons={card.deliver_to_cx_modal?.buttons}
        fontFamily={false}
        headingFontWeight="bold"
        onPress={mark}
        setShowModal={() => setAsking(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 2, padding: 16, backgroundColor: colors.white },
  bold: { fontFamily: fontFamily.bold },
  buttons: { flexDirection: 'row', gap: 10, marginTop: 12 },
  button: { flex: 1 },
});
