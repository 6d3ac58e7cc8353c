/*
 * Draws a green button with a WhatsApp icon and the share label, and hands its presses on to the
 * caller. It does not know what is shared: the caller's `onPress` composes and sends the message.
 */
import { StyleSheet } from 'react-native';

import { useFirstPress } from '@/behaviour/useFirstPress';
import { Icon } from '@/components/ui/icons/Icon';
import { Pressable } from '@/components/ui/press/Pressable';
import { AppText } from '@/components/ui/text/AppText';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

import { CmsTexts } from './hindi';

/** The large share button under a picture, as wide as its parent. */
export function GreenShareButton({ onPress }: { onPress: () => void }) {
  // Presses go through this wrapper, so callers pass their plain handler.
  const press = useFirstPress(onPress);
  return (
    <Pressable
      role="button"
      onPress={press}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Icon name="whatsApp" size={28} color={colors.white} />
      <AppText bold style={styles.label}>
        {CmsTexts.share}
      </AppText>
    </Pressable>
  );
}

/**
 * No width is set: the button fills its parent only while the parent stretches its children, the
 * default in a column.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingVertical: normalize(8),
    borderRadius: 10,
    backgroundColor: colors.shareGreen,
  },
  pressed: { opacity: 0.7 },
  label: { fontSize: normalize(20), lineHeight: normalize(30), color: colors.white },
});
