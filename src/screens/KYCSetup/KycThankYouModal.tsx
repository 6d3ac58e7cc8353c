/*
 * Covers the KYC form with a page of thanks once the papers are handed in. It keeps no state: the
 * parent decides when it is visible. The close icon, the Okay button and the modal's own request
 * to close all call the same `goBack`, so no way out leads back to a form that has already been
 * submitted.
 */
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { IconButton } from '@/components/ui/buttons/IconButton';
import { ProceedButton } from '@/components/ui/buttons/ProceedButton';
import { CheckCircleIcon } from '@/components/ui/icons/CheckCircleIcon';
import { Modal } from '@/components/ui/modals/Modal';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { KYCSetupTexts } from './hindi';

export function KycThankYouModal({ visible, goBack }: { visible: boolean; goBack: () => void }) {
  const t = useT();
  // `onRequestClose` is what Android's back button reaches in a modal; without the handler that
  // button would not leave the page.
  return (
    <Modal animationType="slide" visible={visible} onRequestClose={goBack}>
      <SafeAreaView style={styles.page}>
        <IconButton
          name="close"
          size={28}
          label={t('common/close')}
          onPress={goBack}
          style={styles.close}
        />
        <View style={styles.middle}>
          <CheckCircleIcon size={120} />
          <Typography role="heading" variant="heading_24">
            {KYCSetupTexts.thankYou}
          </Typography>
          <Typography variant="body_text_1" style={styles.text}>
            {KYCSetupTexts.papersHandedIn}
          </Typography>
        </View>
        <ProceedButton text="Okay" onPress={goBack} buttonStyle={styles.okay} />
      </SafeAreaView>
    </Modal>
  );
}

/**
 * `middle` takes all the height left over, which keeps the close icon at the top and Okay at the
 * bottom.
 */
const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 40 },
  page: { flex: 1, backgroundColor: colors.white },
  close: { margin: 10 },
  text: { textAlign: 'center', color: colors.lightBlack },
  okay: { margin: 20 },
});
