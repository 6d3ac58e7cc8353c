import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { IconButton } from '@/components/ui/buttons/IconButton';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

export const PHOTO_SIZE = normalize(110);

type Props = { onPress: () => void; testID?: string };

/** `what` is the label of the thing that it edits. */
export function PencilButton({
  what,
  ...button
}: Props & { what: string; style?: StyleProp<ViewStyle> }) {
  const t = useT();
  const label = t('components/Profile/BasicInfo/edit', { what: what.replace(' *', '') });
  return <IconButton name="edit" size={20} color={colors.primary} label={label} {...button} />;
}

/** Lies at the lower right of the photo that it shares a box with. */
export function PhotoPencil(props: Props) {
  const t = useT();
  return (
    <PencilButton what={t('components/Profile/BasicInfo/photo')} style={styles.disc} {...props} />
  );
}

const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    right: -14,
    bottom: 8,
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: colors.white,
    boxShadow: `0 1px 4px ${colors.extraLightBlack}`,
  },
});
