/*
 * Leads the leader through three steps on one screen: a congratulation, the form for the shop's
 * name, and the button to the address. The step state picks what the bottom sheet shows, while a
 * popup with its own flag lies over it at the first and the last step. NameForm reports an
 * accepted name, which is kept here for the popup's card. The texts come from the journey in the
 * store and may be missing, so each is read with optional chaining.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { EARLY_JOURNEY } from '@/analytics/eventGroups';
import { createScreenTracker } from '@/analytics/screenTracker';
import { CmsEntityLoader } from '@/components/cms/CmsEntityLoader';
import { ArrowButton } from '@/components/ui/buttons/ArrowButton';
import { AboveKeyboard } from '@/components/ui/forms/AboveKeyboard';
import { useAppSelector } from '@/store/hooks';
import { selectEarlyJourney, updateShowCMSOne } from '@/store/slices/auth';
import { selectPageEntityId } from '@/store/slices/configReducer';
import { colors } from '@/theme/colors';

import { SIGNUP_FLOW } from '../signupFlow';
import { usePassStep } from '../usePassStep';
import { NameForm } from './NameForm';
import { CongratulationsCard, Popup, ShopCard } from './Popup';
import { StepHeading } from './StepHeading';

/**
 * Moves forward only: CALL_INFO to STEP_1 by the first button, and STEP_1 to STEP_2 by an accepted
 * name.
 */
type Step = 'CALL_INFO' | 'STEP_1' | 'STEP_2';

const BACKDROP = 'rgba(0, 0, 0, 0.6)';
const trackPageEvent = createScreenTracker('EJ_ENTER_ADDRESS');

/** Congratulates the leader, asks for the shop's name, and hands over to the address step. */
export function EnterShopName() {
  // The returned function dispatches the given action and opens EnterAddress itself only if no
  // quiz question was answered.
  const passStep = usePassStep('EnterAddress');
  const journey = useAppSelector(selectEarlyJourney);
  const pageId = useAppSelector((state) => selectPageEntityId(state, 'EJ_CMS_2'));
  const [step, setStep] = useState<Step>('CALL_INFO');
  const [shopName, setShopName] = useState('');
  // Starts as true, so the congratulation covers the first step until it is touched. Closing a
  // popup leaves the step as it is.
  const [showsPopup, setShowsPopup] = useState(true);
  const [isLeaving, setLeaving] = useState(false);

  // The empty list makes this one landing event for each mount, and void keeps the effect from
  // returning a value that React would take for a cleanup.
  useEffect(() => void trackEvent(EARLY_JOURNEY.CMS_1_LANDING), []);

  function askForName() {
    setShowsPopup(false);
    setStep('STEP_1');
  }

  // Called by NameForm once the service has taken the name. The step leaves STEP_1 here, which
  // unmounts the form, so the name has to be kept in this component for ShopCard.
  function showShop(name: string) {
    setShopName(name);
    setStep('STEP_2');
    setShowsPopup(true);
    trackEvent(EARLY_JOURNEY.SHOP_NAME_POPUP);
  }

  function goToAddress() {
    // Set before the step is passed and not reset, so the button stays in its submitting state
    // until the screen goes away.
    setLeaving(true);
    passStep(updateShowCMSOne());
    trackEvent(EARLY_JOURNEY.ADDRESS_FORM_CLICKED, SIGNUP_FLOW);
  }

  // The page's id is compared with null, so an id of 0 would still load. The popup picks its card
  // by step, which is why askForName hides it in the same go as it leaves CALL_INFO.
  return (
    <AboveKeyboard style={styles.screen}>
      <View style={styles.page}>
        {pageId != null && <CmsEntityLoader id={pageId} type="PAGE" trackEvent={trackPageEvent} />}
      </View>
      <View style={styles.sheet}>
        {step === 'CALL_INFO' && (
          <ArrowButton btnText={journey?.cms_1_info?.buttonText} onPress={askForName} />
        )}
        {step === 'STEP_1' && (
          <NameForm texts={journey?.enterShopNameScreen} onAccepted={showShop} />
        )}
        {step === 'STEP_2' && (
          <>
            <StepHeading step={2} texts={journey?.enterAddressScreen} />
            <ArrowButton
              btnText={journey?.enterAddressScreen?.buttonText}
              isSubmitting={isLeaving}
              disallowClickWhileSubmitting
              onPress={goToAddress}
            />
          </>
        )}
      </View>
      <Popup visible={showsPopup} onClose={() => setShowsPopup(false)}>
        {step === 'CALL_INFO' ? <CongratulationsCard /> : <ShopCard name={shopName} />}
      </Popup>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: BACKDROP },
  // Reaches under the sheet's round corners.
  page: { flex: 1, marginBottom: -16 },
  sheet: {
    gap: 16,
    padding: 16,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.white,
    boxShadow: `0 -2px 12px ${colors.lighterBlack}`,
  },
});
