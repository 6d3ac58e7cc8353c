/*
 * Explains, in swipeable cards, where the customer finds the code, then hands over to the code
 * entry through onDone. The marking's action leads to a kind, and the kind to the set of cards.
 * The button keeps its own step beside the pager's position: the first press moves to the second
 * card, the second press ends the walkthrough.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { RRD_EVENTS } from '@/analytics/eventGroups';
import { ProceedButton } from '@/components/ui/buttons/ProceedButton';
import { Pager, type PagerHandle } from '@/components/ui/pagers/Pager';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { CustomerAppPicture } from './CustomerAppPicture';
import { OTPVerificationTexts } from './hindi';
import { codeMarkingOf, eventFieldsOf, type Marking } from './markings';

/** Shows where the customer finds the code. Swiping saves neither of the button's two presses. */
export function Walkthrough({ marking, onDone }: { marking: Marking; onDone: () => void }) {
  const t = useT();
  const pager = useRef<PagerHandle>(null);
  // Counts presses, not pages. A leader who swiped to the second card still has step 0, and the
  // button keeps its first label.
  const [step, setStep] = useState<0 | 1>(0);
  // An action without a code marking has no kind and thus no cards; the button still leads on.
  const kind = codeMarkingOf(marking)?.kind;
  const cardSet = kind && OTPVerificationTexts[kind];

  // Both presses are tracked, so a completed walkthrough yields two events.
  function goOn() {
    trackEvent(RRD_EVENTS.OTP_WALKTHROUGH, eventFieldsOf(marking));
    if (step === 1) return onDone();
    setStep(1);
    pager.current?.goTo(1);
  }

  return (
    <View style={styles.screen}>
      <Pager ref={pager} style={styles.pager} dots={{ dot: styles.dot, currentDot: styles.bar }}>
        {cardSet?.cards.map(({ page, title, description }) => (
          <View key={page} style={styles.card}>
            <View style={styles.picture}>
              <CustomerAppPicture page={page} codeName={cardSet.codeName} />
            </View>
            <View style={styles.words}>
              <Typography role="heading" variant="title_18" style={styles.title}>
                {title}
              </Typography>
              <Typography variant="body_text_3" style={styles.description}>
                {description}
              </Typography>
            </View>
          </View>
        ))}
      </Pager>
      <ProceedButton
        text={t(`screens/RRD/OTPVerification/buttons/${step}`)}
        onPress={goOn}
        buttonStyle={styles.button}
      />
    </View>
  );
}

/**
 * The words reserve a height of 104 and the picture takes the rest, so texts that fit in it leave
 * the pictures equally tall.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  pager: { flex: 1 },
  card: { ...StyleSheet.absoluteFill, paddingTop: 24, paddingHorizontal: 20, gap: 16 },
  picture: { flex: 1 },
  words: { minHeight: 104, gap: 4 },
  title: { textAlign: 'center', color: colors.mediumBlack },
  description: { textAlign: 'center', color: colors.lightBlack },
  dot: { width: 4, height: 4 },
  bar: { width: 16 },
  button: { margin: 16 },
});
