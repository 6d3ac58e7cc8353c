import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/buttons/Button';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { AppText } from '@/components/ui/text/AppText';
import { useT } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { colors } from '@/theme/colors';

import { selectFirstName } from '../firstName';
import { VeiledModal } from '../VeiledModal';
import { NewShopPicture } from './NewShopPicture';

type Props = { leaderName: string; onClose: () => void };

export function WelcomeCard({ leaderName, onClose }: Props) {
  const t = useT();
  const userName = useAppSelector(selectFirstName);

  return (
    <VeiledModal style={styles.veil} onClose={onClose}>
      <View style={styles.card}>
        <View style={styles.heading}>
          <AppText bold role="heading" fontType="head3" style={styles.title}>
            {t('components/WelcomePLToPL/welcome', { userName }).trim()}
          </AppText>
          <IconButton
            name="close"
            label={t('common/close')}
            style={styles.cross}
            onPress={onClose}
          />
        </View>
        <AppText fontType="head3" style={styles.message}>
          {t('components/WelcomePLToPL/welcomeMsg', { leaderName })}
        </AppText>
        <View style={styles.picture}>
          <NewShopPicture />
        </View>
        <Button
          btnText={t('components/WelcomePLToPL/letsStart')}
          buttonWidth="100%"
          height={60}
          borderRadius={10}
          containerStyle={styles.start}
          onPress={onClose}
        />
      </View>
    </VeiledModal>
  );
}

const styles = StyleSheet.create({
  veil: { justifyContent: 'center', paddingHorizontal: 20, backgroundColor: colors.modalBg },
  card: {
    padding: 20,
    borderRadius: 16,
    backgroundColor: colors.white,
    boxShadow: `0 4px 24px ${colors.extraLightBlack}`,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, minWidth: 0, color: colors.mediumBlack },
  cross: { margin: -10 },
  message: { marginVertical: 10, color: colors.lightBlack },
  picture: { alignItems: 'center', marginVertical: 6 },
  start: { marginVertical: 10 },
});
