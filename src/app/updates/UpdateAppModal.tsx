import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/buttons/Button';
import { Icon } from '@/components/ui/icons/Icon';
import { Modal } from '@/components/ui/modals/Modal';
import { HoldModals } from '@/components/ui/modals/modalHold';
import { Typography } from '@/components/ui/text/Typography';
import { loadNewestBuild } from '@/effects/updates/updater';
import { useT } from '@/i18n';
import { links } from '@/platform/links';
import { APP_PLAY_STORE_URL, APP_VERSION } from '@/platform/settings';
import { useAppSelector } from '@/store/hooks';
import { selectConfig } from '@/store/slices/configReducer';
import { colors } from '@/theme/colors';

async function update() {
  if (!(await loadNewestBuild())) await links.openURL(APP_PLAY_STORE_URL);
}

/** Blocks a build that the service no longer serves. It lies above every screen and pop-up. */
export function UpdateAppModal() {
  const t = useT();
  const newest = useAppSelector((state) => selectConfig(state).version?.versionId);
  const isOutdated = APP_VERSION < Number(newest);

  if (!isOutdated) return null;
  return (
    <Modal transparent statusBarTranslucent animationType="fade" onRequestClose={() => {}}>
      <HoldModals />
      <View style={styles.veil}>
        <View style={styles.dialog}>
          <View style={styles.badge}>
            <Icon name="download" size={32} color={colors.primary} />
          </View>
          <Typography variant="title_18_semi" style={styles.text}>
            {t('components/UpdateAppModal/updateAppMsg')}
          </Typography>
          <Typography variant="title_18_regular" style={[styles.text, styles.advice]}>
            {t('components/UpdateAppModal/pressBelowToUpdate')}
          </Typography>
          <Button btnText="Update" borderRadius={15} fontSize={18} onPress={update} />
        </View>
      </View>
    </Modal>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  veil: { ...centred, flex: 1, padding: 32, backgroundColor: colors.darkestVeil },
  dialog: { ...centred, width: '85%', padding: 20, borderRadius: 5, backgroundColor: colors.white },
  badge: {
    ...centred,
    width: 64,
    height: 64,
    marginBottom: 16,
    borderRadius: 32,
    backgroundColor: `${colors.primary}14`,
  },
  text: { textAlign: 'center', color: colors.mediumBlack },
  advice: { marginVertical: 20, color: colors.lightBlack },
});
