/*
 * Draws the row over a video: skip back, the main button, skip forward. It holds no state, so what
 * the main button shows follows from the props, and each press only calls back to the owner. A
 * callback that is left out makes its button do nothing.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/icons/Icon';
import { Pressable } from '@/components/ui/press/Pressable';
import { AppText } from '@/components/ui/text/AppText';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { PlayButton } from './PlayButton';

/**
 * Both the number drawn on the buttons and the step that the player skips by.
 */
export const SKIP_SECONDS = 15;

const ARROWS = {
  skipBack: 'M4.2 7.5A9 9 0 1 1 3 12M3.6 3.4l.6 4.1 4.1-.6',
  skipForward: 'M19.8 7.5A9 9 0 1 0 21 12M20.4 3.4l-.6 4.1-4.1-.6',
};

/**
 * The wrapped `onPress` keeps the press event from reaching the callback.
 */
function SkipButton({ way, onPress }: { way: keyof typeof ARROWS; onPress?: () => void }) {
  const t = useT();
  return (
    <Pressable
      role="button"
      aria-label={t(`components/Video/${way}`)}
      onPress={() => onPress?.()}
      style={styles.skip}
    >
      <Icon path={ARROWS[way]} size={40} strokeWidth={1.3} color={colors.white} />
      <AppText semiBold style={styles.seconds}>
        {SKIP_SECONDS}
      </AppText>
    </Pressable>
  );
}

type Props = {
  isPlaying?: boolean;
  /**
   * Goes before `isPlaying`: at the end the replay button shows even if the video still counts as
   * playing.
   */
  isCompleted?: boolean;
  handlePlayPause?: () => void;
  skipForward?: () => void;
  skipBackword?: () => void;
  /**
   * Gets the second to start from; the replay button passes 1.
   */
  playAgain?: (seconds: number) => void;
};

export function VideoControls({ isPlaying = true, isCompleted = false, ...actions }: Props) {
  return (
    <View style={styles.row}>
      <SkipButton way="skipBack" onPress={actions.skipBackword} />
      {isCompleted ? (
        <PlayButton face="playAgain" onPress={() => actions.playAgain?.(1)} />
      ) : (
        <PlayButton face={isPlaying ? 'pause' : 'play'} onPress={actions.handlePlayPause} />
      )}
      <SkipButton way="skipForward" onPress={actions.skipForward} />
    </View>
  );
}

/**
 * With `box-none` the row itself takes no taps, so those between the buttons reach the layer
 * below.
 */
const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    pointerEvents: 'box-none',
  },
  skip: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  seconds: { position: 'absolute', fontSize: 12, color: colors.white },
});
