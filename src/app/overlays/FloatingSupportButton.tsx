import { Animated, StyleSheet, useWindowDimensions } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SUPPORT_FLOW } from '@/analytics/eventGroups';
import { useLeaderGate } from '@/behaviour/useLeaderGate';
import { Icon } from '@/components/ui/icons/Icon';
import { Pressable } from '@/components/ui/press/Pressable';
import { useT } from '@/i18n';
import type { Size } from '@/platform/display/types';
import { NavigationService } from '@/routes/NavigationService';
import { openHelpPage } from '@/routes/openHelpPage';
import { navigationRef } from '@/routes/references';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentRouteName } from '@/store/slices/navigation';
import { colors } from '@/theme/colors';

import { useDrag } from './useDrag';

const SIZE = 56;
const ROUTES: unknown[] = ['Home', 'Orders'];
const HEADSET =
  'M4 13v-1.5a8 8 0 0 1 16 0V13M4 13a1 1 0 0 1 1-1h2v6H5a1 1 0 0 1-1-1zM20 13a1 1 0 0 0-1-1h-2v6h2a1 1 0 0 0 1-1zM18.5 18c0 2-2 3-6 3';

const roomIn = ({ width, height }: Size) => ({
  start: { x: width - 80, y: height - 260 },
  min: { x: 8, y: 48 },
  max: { x: width - 8 - SIZE, y: height - 48 - SIZE },
});

function openSupportTree() {
  if (!navigationRef.isReady()) return;
  trackEvent(SUPPORT_FLOW.SUPPORT_TICKET_STARTED, { source: 'Icon' });
  NavigationService.closeDrawer();
  NavigationService.navigate('SupportTree', { headerName: 'Support' });
}

export function FloatingSupportButton() {
  const t = useT();
  const isShown = useAppSelector((state) => ROUTES.includes(selectCurrentRouteName(state)));
  const { canUseFeature } = useLeaderGate();
  const drag = useDrag(roomIn(useWindowDimensions()));

  function askForHelp() {
    if (drag.hasMoved()) return;
    if (canUseFeature(['LEADER_SUSPENDED'])) openSupportTree();
    else openHelpPage();
  }

  if (!isShown) return null;
  return (
    <Animated.View {...drag.handlers} style={[styles.floating, drag.style]}>
      <Pressable
        role="button"
        aria-label={t('components/FloatingSupportButton/label')}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        onPressIn={drag.beginTouch}
        onPress={askForHelp}
      >
        <Icon path={HEADSET} size={30} color={colors.white} />
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  floating: { position: 'absolute', top: 0, left: 0, zIndex: 100_000 },
  button: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    borderWidth: 2,
    borderColor: colors.white,
    backgroundColor: colors.primary,
    boxShadow: `0 3px 10px ${colors.extraLightBlack}`,
  },
  pressed: { opacity: 0.8 },
});
