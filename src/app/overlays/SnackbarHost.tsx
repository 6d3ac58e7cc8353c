import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Typography } from '@/components/ui/Typography';
import { display } from '@/platform/display';
import { useAppSelector } from '@/store/hooks';
import { selectSnackbar, type SnackbarOptions } from '@/store/slices/snackbar';
import { colors } from '@/theme/colors';

const AUTO_HIDE_MS = 3000;
const SLIDE_MS = 200;
const SLIDE_DISTANCE = 24;

const slide = (presence: Animated.Value, toValue: number) =>
  Animated.timing(presence, {
    toValue,
    duration: SLIDE_MS,
    useNativeDriver: display.hasNativeDriver,
  });

function Snackbar(options: SnackbarOptions) {
  const { message = 'Error', position = 'bottom', bottom = 45, actionText } = options;
  const hidesItself = options.autoHide !== false;
  const insets = useSafeAreaInsets();
  const [presence] = useState(() => new Animated.Value(0));
  const [isGone, setIsGone] = useState(false);

  useEffect(() => {
    slide(presence, 1).start();
    if (!hidesItself) return;
    const timer = setTimeout(() => slide(presence, 0).start(() => setIsGone(true)), AUTO_HIDE_MS);
    return () => clearTimeout(timer);
  }, [presence, hidesItself]);

  if (isGone) return null;
  const away = position === 'top' ? -SLIDE_DISTANCE : SLIDE_DISTANCE;
  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [away, 0] });
  const motion = { opacity: presence, transform: [{ translateY }] };

  return (
    <Animated.View
      role="alert"
      style={[styles.bar, { [position]: insets[position] + bottom }, motion]}
    >
      <Typography variant="body_text_3" style={styles.message}>
        {message}
      </Typography>
      {!!actionText && (
        <Pressable role="button" style={styles.action} onPress={() => options.actionHandler?.()}>
          <Typography variant="body_text_2" style={styles.actionText}>
            {actionText.toUpperCase()}
          </Typography>
        </Pressable>
      )}
    </Animated.View>
  );
}

/** A bar that has hidden itself comes back only after the slice has been hidden and shown. */
export function SnackbarHost() {
  const snackbar = useAppSelector(selectSnackbar);
  return snackbar.shouldShow ? <Snackbar {...snackbar} /> : null;
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 8,
    right: 8,
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 8,
    backgroundColor: colors.snackbar,
    boxShadow: `0 2px 8px ${colors.extraLightBlack}`,
  },
  message: { flex: 1, paddingHorizontal: 16, paddingVertical: 12, color: colors.white },
  action: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 16 },
  actionText: { color: colors.orange },
});
