/*
 * Draws the bar at the foot of a story, with a details button, a share button, both or neither.
 * The caller decides which ones show and what they do. The bar itself is drawn in each case, so
 * its height does not change from story to story.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { useFirstPress } from '@/behaviour/useFirstPress';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Icon } from '@/components/ui/icons/Icon';
import { Pressable } from '@/components/ui/press/Pressable';
import { AppText } from '@/components/ui/text/AppText';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

/**
 * The story picture ends this far above the bottom, so a change here moves the picture's edge as
 * well. With 15 of padding above and below, the buttons get 80 - 30 = 50.
 */
export const ACTION_BAR_HEIGHT = 80;

type Props = { hasDetails: boolean; hasShare: boolean; onDetails: () => void; onShare: () => void };

export function StoryActionBar({ hasDetails, hasShare, onDetails, onShare }: Props) {
  const t = useT();
  // Only sharing is wrapped in useFirstPress; the details button calls its handler directly.
  const share = useFirstPress(onShare);
  return (
    <LinearGradient colors={['transparent', colors.lightBlack]} style={styles.bar}>
      {hasDetails && (
        <Pressable
          role="button"
          onPress={onDetails}
          style={({ pressed }) => [styles.button, styles.details, pressed && styles.pressed]}
        >
          <AppText bold numberOfLines={1} style={[styles.label, styles.detailsLabel]}>
            {t('screens/Story/viewDetails')}
          </AppText>
          <ChevronRightIcon strokeColor={colors.primary} />
        </Pressable>
      )}
      {hasShare && (
        <Pressable
          role="button"
          onPress={share}
          style={({ pressed }) => [styles.button, styles.share, pressed && styles.pressed]}
        >
          <Icon name="whatsApp" size={25} color={colors.white} />
          <AppText bold numberOfLines={1} style={styles.label}>
            {t('screens/Story/share')}
          </AppText>
        </Pressable>
      )}
    </LinearGradient>
  );
}

/**
 * Two buttons split the row evenly, and one alone fills it. Labels may shrink, so a long one is
 * cut short and leaves room for its icon.
 */
const styles = StyleSheet.create({
  bar: { height: ACTION_BAR_HEIGHT, flexDirection: 'row', gap: 20, padding: 15 },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
  },
  details: { backgroundColor: colors.white },
  share: { gap: 6, backgroundColor: colors.shareGreen },
  pressed: { opacity: 0.7 },
  label: { flexShrink: 1, fontSize: 20, lineHeight: 30, color: colors.white },
  detailsLabel: { color: colors.primary },
});
