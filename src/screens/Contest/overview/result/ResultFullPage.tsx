import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { onTouch } from '@/behaviour/onTouch';
import { Button } from '@/components/ui/buttons/Button';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { Modal } from '@/components/ui/modals/Modal';
import { Celebration } from '@/components/ui/motion/Celebration';
import type { Capturable } from '@/components/ui/pictures/CapturableView';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

import { GradePicture, PERFROMANCE_TYPES } from './GradePicture';
import { type Result, ResultCard } from './ResultCard';

type Props = {
  result: Result;
  isSharing: boolean;
  onShare: (card: Capturable | null) => void;
  onClose: () => void;
};

export function ResultFullPage({ result, isSharing, onShare, onClose }: Props) {
  const t = useT();
  const { top, bottom } = useSafeAreaInsets();
  const name = useAppSelector((state) => selectUser(state).name) ?? '';
  const card = useRef<Capturable>(null);
  const [repeats, setRepeats] = useState(true);
  const { performance } = result;
  const isBad = performance === PERFROMANCE_TYPES.BAD;

  function message() {
    if (performance === PERFROMANCE_TYPES.EXCELLENT) {
      return t('screens/Contest/contestDetails/performed_excellent', { name });
    }
    return performance === PERFROMANCE_TYPES.GOOD
      ? t('screens/Contest/contestDetails/performed_good', { name })
      : t('screens/Contest/contestDetails/performed_bad');
  }

  return (
    <Modal
      animationType="slide"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onClose}
    >
      <View
        style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}
        {...onTouch(() => setRepeats(false))}
      >
        <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
          <GradePicture performance={performance} />
          <Typography role="heading" variant="title_18" style={styles.message}>
            {message()}
          </Typography>
          <ResultCard ref={card} result={result} onFullPage />
          <Button
            btnText={t(
              `screens/Contest/contestDetails/${isBad ? 'backToContestPage' : 'shareYourResult'}`,
            )}
            isSubmitting={isSharing}
            buttonWidth="90%"
            borderRadius={25}
            containerStyle={styles.button}
            onPress={() => (isBad ? onClose() : onShare(card.current))}
          />
          <Celebration size={320} loop={repeats} style={styles.confetti} />
          <IconButton
            name="close"
            label={t('common/close')}
            onPress={onClose}
            style={styles.close}
          />
        </ScrollView>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.yellow_back },
  content: { flexGrow: 1, justifyContent: 'center', paddingBottom: 16 },
  message: {
    marginTop: 12,
    marginBottom: normalize(20),
    marginHorizontal: 20,
    lineHeight: 24,
    textAlign: 'center',
    color: colors.light_text_yellow,
  },
  button: { marginTop: -36, marginHorizontal: 16, alignItems: 'center' },
  confetti: { position: 'absolute', top: 0, alignSelf: 'center' },
  close: { position: 'absolute', top: 8, right: 8 },
});
