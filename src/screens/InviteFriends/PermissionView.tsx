/*
 * Fills the screen with a picture from the app settings and puts one button at the bottom that
 * opens the system's settings. It does not learn the outcome itself: useContactsPermission looks
 * again when the app becomes active, and InviteFriends then replaces this view if the permission
 * was given.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/buttons/Button';
import { stepButtonLook } from '@/components/ui/buttons/stepButtonLook';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { permissions } from '@/platform/permissions';
import { useAppSelector } from '@/store/hooks';
import { selectAppSettings } from '@/store/slices/configReducer';

export function PermissionView() {
  const picture = useAppSelector(
    (state) => selectAppSettings(state).INVITE_FRIENDS_PERMISSION_DENIED,
  );

  // A failure to open the settings is swallowed, so the press then does nothing and raises no
  // unhandled rejection.
  return (
    <View style={styles.screen}>
      <CachedImage source={picture} resizeMode="contain" style={StyleSheet.absoluteFill} />
      <Button
        btnText="Contacts ko invite kare"
        buttonWidth="100%"
        borderRadius={stepButtonLook.borderRadius}
        onPress={() => void permissions.openSettings().catch(() => {})}
        containerStyle={styles.footer}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end', backgroundColor: '#E1F5FE' },
  footer: { padding: 16 },
});
