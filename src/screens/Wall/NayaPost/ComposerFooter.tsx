import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/buttons/Button';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import type { PhotoSource } from '@/platform/photos/types';
import { colors } from '@/theme/colors';

import { wallStyles } from '../components/wallStyles';

type Props = {
  mayPick: boolean;
  mayPost: boolean;
  isSending: boolean;
  onPick: (source: PhotoSource) => void;
  onPost: () => void;
};

export function ComposerFooter({ mayPick, mayPost, isSending, onPick, onPost }: Props) {
  const t = useT();

  const chip = (source: PhotoSource, icon: 'camera' | 'image') => (
    <Touchable
      disabled={!mayPick}
      onPress={() => onPick(source)}
      style={[styles.chip, !mayPick && styles.off]}
    >
      <Icon name={icon} size={20} color={colors.primary} />
      <Typography variant="body_text_4">{t(`screens/Wall/NayaPost/${source}`)}</Typography>
    </Touchable>
  );

  return (
    <View style={[wallStyles.row, styles.footer]}>
      {chip('camera', 'camera')}
      {chip('gallery', 'image')}
      <Button
        btnText={t('screens/Wall/NayaPost/post')}
        disabled={!mayPost}
        isSubmitting={isSending}
        onPress={onPost}
        textColor={mayPost ? colors.white : colors.lightBlack}
        buttonWidth="100%"
        height={44}
        borderRadius={22}
        buttonStyle={!mayPost && styles.grey}
        containerStyle={styles.post}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { borderTopWidth: 1, borderColor: colors.shadow },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    height: 44,
    paddingHorizontal: 12,
    borderRadius: 22,
    backgroundColor: colors.searchBg,
  },
  off: { opacity: 0.4 },
  post: { flex: 1, marginLeft: 8 },
  grey: { backgroundColor: colors.mercury },
});
