import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { Backdrop } from '@/components/ui/modals/ModalFrame';
import { Typography } from '@/components/ui/text/Typography';
import type { PhotoSource } from '@/platform/photos/types';
import { colors } from '@/theme/colors';

import { SupportTreeTexts } from '../hindi';

const SOURCES = [
  { source: 'camera', icon: 'camera', label: SupportTreeTexts.camera },
  { source: 'gallery', icon: 'image', label: SupportTreeTexts.gallery },
] as const;

type Props = { barHeight: number; onPick: (source: PhotoSource) => unknown; onClose: () => void };

/** Floats just above the reply bar. */
export function AttachmentChooser({ barHeight, onPick, onClose }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Backdrop visible dimColor="transparent" style={styles.stage} onClose={onClose}>
      <View style={[styles.panel, { marginBottom: bottom + barHeight + 8 }]}>
        {SOURCES.map(({ source, icon, label }) => (
          <Touchable key={source} style={styles.option} onPress={() => onPick(source)}>
            <View style={styles.disc}>
              <Icon name={icon} color={colors.white} />
            </View>
            <Typography variant="body_text_3">{label}</Typography>
          </Touchable>
        ))}
      </View>
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  stage: { alignItems: 'flex-start', justifyContent: 'flex-end' },
  panel: {
    flexDirection: 'row',
    marginLeft: 12,
    padding: 6,
    borderRadius: 12,
    backgroundColor: colors.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.25)',
  },
  option: { alignItems: 'center', gap: 6, paddingHorizontal: 14, paddingVertical: 10 },
  disc: { padding: 12, borderRadius: 24, backgroundColor: colors.primary },
});
