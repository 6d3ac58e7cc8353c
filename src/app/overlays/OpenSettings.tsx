import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/buttons/Button';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { Dialog } from '@/components/ui/modals/Dialog';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { permissions } from '@/platform/permissions';
import { permissionPictureURL } from '@/platform/settings';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { hideSettingsModal, selectSettingsModal } from '@/store/slices/misc';
import { colors } from '@/theme/colors';

import { PermissionPicture } from './PermissionPicture';

const openSettings = () => permissions.openSettings().catch(() => {});

/** For a leader who has refused the location for good: only the system's settings can give it. */
export function OpenSettings() {
  const t = useT();
  const dispatch = useDispatch();
  const close = () => dispatch(hideSettingsModal());
  if (!useAppSelector(selectSettingsModal)) return null;

  return (
    <Dialog visible onClose={close} closeOnBackdrop={false} contentStyle={styles.content}>
      <View style={styles.heading}>
        <View style={styles.lines}>
          <Typography variant="title_18" style={styles.line}>
            {t('screens/LocationServiceablity/OpenSettings/goToSettings')}
          </Typography>
          <Typography variant="title_18" style={styles.line}>
            {t('screens/LocationServiceablity/OpenSettings/givePermission').trim()}
          </Typography>
        </View>
        <IconButton name="close" label={t('common/close')} onPress={close} />
      </View>
      <View style={styles.picture}>
        {permissionPictureURL ? (
          <CachedImage source={{ uri: permissionPictureURL }} style={StyleSheet.absoluteFill} />
        ) : (
          <PermissionPicture />
        )}
      </View>
      <Button
        btnText={t('screens/LocationServiceablity/OpenSettings/giveLocationPermission')}
        buttonWidth="100%"
        borderRadius={10}
        containerStyle={styles.button}
        onPress={openSettings}
      />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { padding: 0 },
  heading: { flexDirection: 'row', paddingLeft: 20, paddingRight: 8, paddingVertical: 8 },
  lines: { flex: 1, paddingVertical: 8 },
  line: { color: colors.mediumBlack },
  picture: { width: '100%', aspectRatio: 1.5 },
  button: { padding: 16 },
});
