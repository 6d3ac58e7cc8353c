/*
 * Shows a modal page on how to put offers on a WhatsApp status, and leaves what happens next to
 * its parent. It holds no state: the cross and the system's close request both run onClose, and
 * the button runs onContinue. The heading, picture and steps scroll between the cross and the
 * button, which stay in place.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '@/components/ui/buttons/Button';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { Modal } from '@/components/ui/modals/Modal';
import { AppText } from '@/components/ui/text/AppText';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { CmsTexts } from '../hindi';
import { AddToStatusPicture } from './AddToStatusPicture';

/**
 * Neither callback hides the modal from in here. It stays up for as long as it is rendered, so a
 * parent that wants it gone has to stop rendering it.
 */
type Props = { onClose: () => void; onContinue: () => void };

export function StatusInstructions({ onClose, onContinue }: Props) {
  const t = useT();
  return (
    <Modal animationType="slide" onRequestClose={onClose}>
      <SafeAreaView edges={['bottom']} style={styles.window}>
        <Touchable
          aria-label={t('common/close')}
          hitSlop={50}
          onPress={onClose}
          style={styles.cross}
        >
          <Icon name="close" />
        </Touchable>
        <ScrollView>
          <Typography role="heading" variant="title_20" style={styles.title}>
            {CmsTexts.howToShowOffers}
          </Typography>
          <AddToStatusPicture />
          <View style={styles.steps}>
            <Typography variant="body_text_1">
              {CmsTexts.openWhatsApp}
              <AppText bold>{'"My status"'}</AppText>
              {CmsTexts.tapMyStatus}
            </Typography>
            <Typography variant="body_text_1">{CmsTexts.followSteps}</Typography>
          </View>
        </ScrollView>
        <Button
          btnText="Continue"
          buttonWidth="100%"
          height={56}
          borderRadius={10}
          containerStyle={styles.button}
          onPress={onContinue}
        />
      </SafeAreaView>
    </Modal>
  );
}

/**
 * The cross's right margin of -10 cancels its padding of 10, so the icon still lines up with the
 * window's side padding of 15.
 */
const styles = StyleSheet.create({
  window: { flex: 1, paddingTop: 38, paddingHorizontal: 15, backgroundColor: colors.white },
  cross: { alignSelf: 'flex-end', padding: 10, marginRight: -10 },
  title: { marginBottom: 21, lineHeight: 28, textAlign: 'center' },
  steps: { marginTop: 16, gap: 8 },
  button: { marginBottom: 20 },
});
