/*
 * Puts the identity form together from sections that share one `form` object from useKycForm,
 * which holds the service's record, the entered values and the work in progress. The sections get
 * that object whole, while this screen decides when submitting is possible and what covers the
 * form. A successful submit turns `isHandedIn` true, which brings up the thank-you page, and
 * closing that leaves the screen.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { createScreenTracker } from '@/analytics/screenTracker';
import { BannerRoom } from '@/components/cms/Banner/BannerRoom';
import { CmsEntityLoader } from '@/components/cms/CmsEntityLoader';
import { ProceedButton } from '@/components/ui/buttons/ProceedButton';
import { LoadingScreen } from '@/components/ui/feedback/LoadingScreen';
import { AboveKeyboard } from '@/components/ui/forms/AboveKeyboard';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { TestIds } from '@/components/ui/TestIds';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { selectPageEntityId } from '@/store/slices/configReducer';
import { colors } from '@/theme/colors';

import { AddressSection } from './form/AddressSection';
import { AadharSection, PanSection, UserPhotoSection } from './form/identitySections';
import { KYCSetupTexts } from './hindi';
import { KycThankYouModal } from './KycThankYouModal';
import { KycCommentBox, KycStatusBanner } from './notices';
import { deliveryAddressOf, isComplete, takesSubmit } from './papers';
import { useKycForm } from './useKycForm';

/**
 * Made once for the module, so that rendering again does not create another tracker.
 */
const trackPageEvent = createScreenTracker('kyclanding');

/** The form for the identity papers, with the state of their check. */
export function KYCSetup() {
  const t = useT();
  const { goBack } = useAppNavigation();
  const pageId = useAppSelector((root) => selectPageEntityId(root, 'KYC_CMS_KEY'));
  // Comes from the user in the store and not from the form; without it Submit stays disabled even
  // when all values are complete.
  const address = deliveryAddressOf(useAppSelector(selectUser));
  const form = useKycForm();
  // `work` names what is running, if anything. An upload covers the form with the loading screen,
  // and a submit shows on its own button.
  const { record, values, work, isLoading } = form;

  // Submit appears only if the record takes one. Any other work disables it, so a photo cannot be
  // deleted or uploaded beside a submit started here; its own work shows as loading instead. The
  // loading screen can be left with a request to close while the record loads, but during an
  // upload that request has no handler, so the user stays until it ends.
  return (
    <AboveKeyboard testID={TestIds.KYC_container} style={styles.screen}>
      <ScreenHeader headertitle={t('screens/KYCSetup/index/completeKYC')} />
      <ScrollView testID={TestIds.kyc_scroll} keyboardShouldPersistTaps="handled">
        {!!pageId && (
          <CmsEntityLoader
            id={pageId}
            type="PAGE"
            isPaddingVertical={false}
            placeholder={<BannerRoom shape={2.8} />}
            standsAboveMore
            trackEvent={trackPageEvent}
          />
        )}
        <View style={styles.form}>
          <KycStatusBanner statusText={record.status} />
          <KycCommentBox kycComment={record.comment} />
          <UserPhotoSection form={form} />
          <AadharSection form={form} />
          <PanSection form={form} />
          <AddressSection form={form} userAddress={address} />
          {takesSubmit(record) && (
            <ProceedButton
              text={t('screens/KYCSetup/index/submit')}
              disabled={!address || !isComplete(values) || (!!work && work !== 'submit')}
              loading={work === 'submit'}
              onPress={form.submit}
              buttonStyle={styles.submit}
            />
          )}
        </View>
      </ScrollView>
      <LoadingScreen
        text={KYCSetupTexts.pleaseWait}
        visible={isLoading || work === 'upload'}
        onRequestClose={isLoading ? goBack : undefined}
      />
      <KycThankYouModal visible={form.isHandedIn} goBack={goBack} />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  form: { gap: 22, paddingHorizontal: 15, paddingTop: 16, paddingBottom: 30 },
  submit: { marginTop: 8, borderRadius: 10 },
});
