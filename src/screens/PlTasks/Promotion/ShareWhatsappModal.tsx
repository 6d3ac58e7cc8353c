import { StyleSheet, View } from 'react-native';

import { useIsInView } from '@/behaviour/useIsInView';
import { Button } from '@/components/ui/buttons/Button';
import { GreenTickIcon } from '@/components/ui/icons/GreenTickIcon';
import { Backdrop } from '@/components/ui/modals/ModalFrame';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { taskStyles } from '../taskStyles';
import { mediaTypeOf } from './promotion';
import type { Share } from './shareSequence';

/** Only the end of the share closes it. */
export function ShareWhatsappModal({ share }: { share: Share | undefined }) {
  const t = useT();
  const isInView = useIsInView();
  if (!share || !isInView) return null;
  const { item, step, goOn } = share;

  const stepRow = (name: 'photo' | 'video' | 'link', isReached: boolean) => (
    <View style={[taskStyles.row, !isReached && styles.ahead]}>
      <GreenTickIcon />
      <Typography variant="body_text_3">{t(`components/PlSubTask/${name}`)}</Typography>
    </View>
  );

  return (
    <Backdrop visible animationType="none" dimColor="rgba(0, 0, 0, 0.09)">
      <View style={styles.box}>
        <Typography role="heading" aria-live="polite" variant="subtitle_16">
          {t(`components/PlSubTask/sharing${step === 'text' ? 'Link' : mediaTypeOf(item)}`)}
        </Typography>
        {stepRow(item.video_link ? 'video' : 'photo', true)}
        {stepRow('link', step === 'text')}
        {goOn && (
          <Button
            btnText={t('components/PlSubTask/shareWhatsapp')}
            buttonColor={colors.plain_green}
            buttonWidth="100%"
            height={44}
            borderRadius={8}
            fontSize={14}
            onPress={goOn}
          />
        )}
      </View>
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 240,
    gap: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: colors.white,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.25)',
  },
  ahead: { opacity: 0.3 },
});
