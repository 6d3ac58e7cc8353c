import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { OnTop } from '@/components/ui/modals/topLayer';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { display } from '@/platform/display';
import { NAVIGATORS, wayDown } from '@/routes/tree';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import { selectCurrentRouteName } from '@/store/slices/navigation';
import { selectSnackbar, type SnackbarOptions } from '@/store/slices/snackbar';
import { colors } from '@/theme/colors';
import { TAB_BAR_HEIGHT } from '@/theme/metrics';

import { useKeyboardHeight } from './useKeyboardHeight';

const AUTO_HIDE_MS = 3000;
const SLIDE_MS = 200;
const SLIDE_DISTANCE = 24;
const GAP = 8;

const selectTabsHeight = (state: RootState) =>
  wayDown(NAVIGATORS.home, selectCurrentRouteName(state)) ? TAB_BAR_HEIGHT : 0;

function Bar({ isLeaving, ...options }: SnackbarOptions & { isLeaving: boolean }) {
  const { message = 'Error', position = 'bottom', bottom = 45, actionText } = options;
  const insets = useSafeAreaInsets();
  const taken = Math.max(useAppSelector(selectTabsHeight), useKeyboardHeight());
  const [presence] = useState(() => new Animated.Value(0));

  useEffect(() => {
    Animated.timing(presence, {
      toValue: isLeaving ? 0 : 1,
      duration: SLIDE_MS,
      useNativeDriver: display.hasNativeDriver,
    }).start();
  }, [presence, isLeaving]);

  const distance = Math.max(bottom, (position === 'bottom' ? taken : 0) + GAP);
  const away = position === 'top' ? -SLIDE_DISTANCE : SLIDE_DISTANCE;
  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [away, 0] });
  const motion = { opacity: presence, transform: [{ translateY }] };

  return (
    <Animated.View
      role="alert"
      style={[styles.bar, { [position]: insets[position] + distance }, motion]}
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

/** Each message is a new record in the store, and gets its own time, even with the same words. */
export function SnackbarHost() {
  const snackbar = useAppSelector(selectSnackbar);
  const [leaving, setLeaving] = useState<SnackbarOptions>();
  const [gone, setGone] = useState<SnackbarOptions>();

  useEffect(() => {
    if (!snackbar.shouldShow || snackbar.autoHide === false) return;
    const timers = [
      setTimeout(() => setLeaving(snackbar), AUTO_HIDE_MS),
      setTimeout(() => setGone(snackbar), AUTO_HIDE_MS + SLIDE_MS),
    ];
    return () => timers.forEach((timer) => clearTimeout(timer));
  }, [snackbar]);

  if (!snackbar.shouldShow || gone === snackbar) return null;
  // A refusal is often told here alone, so a sheet must not cover it.
  return (
    <OnTop>
      <Bar {...snackbar} isLeaving={leaving === snackbar} />
    </OnTop>
  );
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
