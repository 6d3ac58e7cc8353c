import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Avatar } from '@/components/profile/Avatar';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { Modal } from '@/components/ui/modals/Modal';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

export function PictureViewer({ address, onClose }: { address: string; onClose: () => void }) {
  const t = useT();
  const { width } = useWindowDimensions();

  return (
    <Modal visible animationType="fade" onRequestClose={onClose}>
      <View style={styles.layer}>
        {address ? (
          <CachedImage
            testID="member_picture"
            source={address}
            resizeMode="contain"
            accessibilityLabel={t('screens/Wall/labels/profilePicture')}
            style={{ width, height: width }}
          />
        ) : (
          <Avatar size={width} />
        )}
        <IconButton
          name="back"
          size={30}
          color={colors.white}
          label={t('common/close')}
          onPress={onClose}
          style={styles.back}
        />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, justifyContent: 'center', paddingBottom: 80, backgroundColor: colors.black },
  back: { position: 'absolute', top: 12, left: 6 },
});
