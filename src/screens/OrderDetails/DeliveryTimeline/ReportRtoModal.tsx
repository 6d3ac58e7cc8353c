/*
 * Collects a reason for a returned order and sends it with the button pressed. The question comes
 * from the shared timeline state, which MessageBox fills and hideModal clears. Picking a reason
 * unlocks the buttons, and a press hands the report to handleReportRTO. That handler closes the
 * dialog itself once the request is over, so nothing here does.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { ORDER_TRACKING } from '@/analytics/eventGroups';
import type { RtoReason, StateButton } from '@/api/records/orderStates';
import { recordsIn } from '@/api/reply';
import { Button } from '@/components/ui/buttons/Button';
import { RadioOptionList } from '@/components/ui/forms/RadioOptionList';
import { Dialog } from '@/components/ui/modals/Dialog';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { type RtoQuestion, useTimeLineContext } from './useTimeline';

/** Asks why the order went back, and whether it is to be sent out again. */
export function ReportRtoModal({ question }: { question: RtoQuestion }) {
  const { facts, isPosting, hideModal, handleReportRTO } = useTimeLineContext();
  const [reason, setReason] = useState<RtoReason>();
  // Remembers which button was pressed, because isPosting alone would make every button spin. The
  // match is by identity, so recordsIn must keep returning the same objects between renders.
  const [pressed, setPressed] = useState<StateButton>();
  const reasons = recordsIn(question.options);

  // The option keys are array indexes, so choosing the second option passes 1 and selects
  // reasons[1]. An event goes out for each choice, not just for the one finally sent.
  function choose(position: number) {
    setReason(reasons[position]);
    trackEvent(ORDER_TRACKING.REASON_RTO, { ...facts.who, reason: reasons[position]?.data ?? '' });
  }

  function report(button: StateButton) {
    // The buttons are disabled only while no reason is chosen, so this check is what stops a
    // second press during a request.
    if (isPosting) return;
    setPressed(button);
    // The handler adds the order id. Missing texts become empty strings, and a missing
    // requested_redispatch becomes false, which is reported as the "no" event.
    handleReportRTO({
      reason: reason?.data ?? '',
      reason_code: reason?.reason_code ?? '',
      delivery_boy_username: question.delivery_boy_username,
      requested_redispatch: !!button.requested_redispatch,
    });
  }

  return (
    <Dialog visible title={question.heading ?? ''} onClose={hideModal}>
      <RadioOptionList
        radioOptions={reasons.map(({ data }, key) => ({ key, text: data ?? '' }))}
        setSelectedOption={choose}
      />
      <Typography variant="body_text_3" style={styles.explanation}>
        {question.data}
      </Typography>
      <View style={styles.buttons}>
        {recordsIn(question.buttons).map((button, index) => {
          // Turns null into undefined for the Button props. The loader always gets this colour,
          // but the label stays grey until a reason is chosen.
          const textColor = button.data_props?.textColor ?? undefined;
          return (
            <Button
              key={index}
              btnText={button.data ?? ''}
              buttonWidth="100%"
              borderRadius={10}
              disabled={!reason}
              isSubmitting={isPosting && button === pressed}
              textColor={reason ? textColor : colors.lightMediumBlack}
              loaderColor={textColor}
              buttonColor={button.data_props?.buttonColor ?? undefined}
              buttonStyle={!reason && styles.inert}
              onPress={() => report(button)}
            />
          );
        })}
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  explanation: { marginVertical: 12, lineHeight: 22, color: colors.lightBlack },
  buttons: { gap: 10 },
  inert: { backgroundColor: colors.lighterBlack },
});
