/*
 * Draws one list of stories and decides when the current one may run. The position picks the
 * story, its media reports when it has loaded, and the progress bar runs only while the page is
 * active and nothing is loading, held or scrolling. When the bar ends or a tap zone is pressed the
 * position moves, or, past either end of the list, the neighbouring list is asked for. Tap zones,
 * polls and story actions all pause through the same hold.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RingSpinner } from '@/components/ui/feedback/RingSpinner';
import { AboveKeyboard } from '@/components/ui/forms/AboveKeyboard';
import { Pressable } from '@/components/ui/press/Pressable';
import { useIsSeen } from '@/components/ui/press/useIsSeen';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { NoStories } from './NoStories';
import { StoryPoll } from './Polls/StoryPoll';
import type { AnsweredPolls } from './Polls/useAnsweredPolls';
import { StoryActionBar } from './StoryActionBar';
import type { Face } from './StoryCube';
import { buttonsOf, mediaOf } from './storyItem';
import { StoryMedia } from './StoryMedia';
import { StoryProgressBars } from './StoryProgressBars';
import { useHoldPause } from './useHoldPause';
import { useStoryActions } from './useStoryActions';
import type { StoryList } from './useStoryLists';

type Props = StoryList & Face & { answeredPolls: AnsweredPolls; onRetry: () => Promise<void> };

/**
 * How long, in milliseconds, a finger must rest on a tap zone before the story pauses.
 */
const HOLD_MS = 200;

/** One story list. Only the active page runs, plays and reports. */
export function StoryPage(props: Props) {
  const { stories, index: listIndex, isActive, isScrolling, answeredPolls } = props;
  const t = useT();
  const [position, setPosition] = useState(0);
  // Holds a position rather than a yes or no, so a step counts as loading in the very same render:
  // with 0 loaded and position 1, the spinner shows and the bar waits before the new media has
  // reported anything.
  const [loadedPosition, setLoadedPosition] = useState<number>();
  const { isHeld, pause, resume } = useHoldPause();
  // Whoever taps on through the stories answers no poll that has just come: the zones beneath hear it.
  const isSeen = useIsSeen(`${isActive} ${position}`);
  const actions = useStoryActions({ stories, position, listIndex, isActive, pause });
  // Undefined when the list is empty or has failed; the media and the bars are then left out and
  // NoStories is shown.
  const story = stories[position];
  const isLoading = !!mediaOf(story) && loadedPosition !== position;

  const stepBack = () => (position > 0 ? setPosition(position - 1) : props.onPreviousList());
  // Also called when the bar runs out. At the last story the position stays put, so coming back to
  // this list shows that story again.
  const stepOn = () =>
    position < stories.length - 1 ? setPosition(position + 1) : props.onNextList();

  // onPressOut is not tied to the long press, so resume can come without a pause before it.
  const tapZone = (label: string, step: () => void) => (
    <Pressable
      role="button"
      goesOn
      aria-label={label}
      onPress={step}
      delayLongPress={HOLD_MS}
      onLongPress={pause}
      onPressOut={resume}
      style={styles.zone}
    />
  );

  // Later layers lie on top: the polls cover the tap zones, and touches beside them fall through
  // to the zones. The media is keyed by position and so starts fresh with each story, whereas the
  // list's polls all stay mounted and are only shown or hidden, which keeps an answer on its way
  // across steps.
  return (
    <View style={styles.page}>
      {story && (
        <StoryMedia
          key={position}
          story={story}
          isActive={isActive}
          isLoading={isLoading}
          isPaused={isHeld || isScrolling}
          onLoadStart={() => setLoadedPosition(undefined)}
          onLoadEnd={() => setLoadedPosition(position)}
        />
      )}
      {isLoading && (
        <View style={styles.spinner}>
          <RingSpinner />
        </View>
      )}
      <LinearGradient colors={[colors.extraLightBlack, 'transparent']} style={styles.band} />
      <AboveKeyboard style={styles.page}>
        <View style={styles.zones}>
          {tapZone(t('screens/Story/previous'), stepBack)}
          {tapZone(t('screens/Story/next'), stepOn)}
          <View style={[styles.middle, !isSeen && styles.unseen]}>
            {!story && <NoStories hasFailed={props.hasFailed} onRetry={props.onRetry} />}
            {stories.map(
              ({ poll, poll_id }, place) =>
                !!poll_id && (
                  <StoryPoll
                    key={place}
                    isShown={place === position}
                    poll={poll ?? {}}
                    isAnswered={answeredPolls.has(poll_id)}
                    onAnswered={answeredPolls.add}
                    report={actions.reportAnswer}
                    pause={pause}
                    resume={resume}
                  />
                ),
            )}
          </View>
        </View>
      </AboveKeyboard>
      <StoryActionBar
        {...buttonsOf(story)}
        onDetails={actions.showDetails}
        onShare={actions.share}
      />
      {isActive && story && (
        <StoryProgressBars
          count={stories.length}
          position={position}
          duration={story.duration}
          isPaused={isLoading || isHeld || isScrolling}
          onEnd={stepOn}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  spinner: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: '20%' },
  zones: { flex: 1, flexDirection: 'row' },
  // A zone's focus ring would frame half the story.
  zone: { flex: 1, outlineWidth: 0, outlineStyle: 'solid' },
  middle: { position: 'absolute', inset: 0, justifyContent: 'center', pointerEvents: 'box-none' },
  unseen: { pointerEvents: 'none' },
});
