/*
 * Shows the story lists that the route names as a cube with one face per list. The route's circles
 * go to `useStoryLists`, which asks for the lists; until both they and the answered polls are
 * there, a white cover with a spinner stands in their place. The close button lies over both
 * states, so the screen can be left while it still loads. The button and the end of the cube lead
 * to the same `goBack`.
 */
import { StyleSheet, View } from 'react-native';

import { PageNotFound } from '@/components/pageNotFound/PageNotFound';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { RingSpinner } from '@/components/ui/feedback/RingSpinner';
import { FadeIn } from '@/components/ui/motion/FadeIn';
import { useT } from '@/i18n';
import { unlessText } from '@/routes/params';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { useAnsweredPolls } from './Polls/useAnsweredPolls';
import { StoryCube } from './StoryCube';
import { StoryPage } from './StoryPage';
import { useStoryLists } from './useStoryLists';

function StoryCloseButton({ onPress }: { onPress: () => void }) {
  const t = useT();
  return (
    <FadeIn duration={100} style={styles.close}>
      {/* On a dark disc, it shows over the white cover and over light pictures. */}
      <View style={styles.disc} />
      <IconButton name="close" label={t('common/close')} color={colors.white} onPress={onPress} />
    </FadeIn>
  );
}

export function StoryViewer() {
  const { cmsIds, list_position } = useRouteParams<'Story'>();
  const circles = unlessText(cmsIds) ?? [];
  // The place comes from the route and may not fit the circles. With three circles, '2' opens the
  // third, while '7' or 'abc' finds no circle and opens the first.
  const opened = circles[Number(list_position)] ? Number(list_position) : 0;
  const { goBack } = useAppNavigation();
  const { lists, askAgain } = useStoryLists(circles, opened);
  const answeredPolls = useAnsweredPolls();
  // This stands after all the hooks, since React needs the same hooks in the same order at each
  // render.
  if (circles.length === 0) return <PageNotFound />;

  return (
    <View style={styles.viewer} testID="story-viewer">
      {lists && answeredPolls ? (
        <StoryCube faces={lists} first={opened} onEnd={goBack}>
          {(list, face) => (
            <StoryPage
              {...list}
              {...face}
              answeredPolls={answeredPolls}
              onRetry={() => askAgain(face.index)}
            />
          )}
        </StoryCube>
      ) : (
        <View style={styles.cover}>
          <RingSpinner />
        </View>
      )}
      <StoryCloseButton onPress={goBack} />
    </View>
  );
}

const styles = StyleSheet.create({
  viewer: { flex: 1, backgroundColor: colors.black },
  cover: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
  close: { position: 'absolute', top: 28, right: 9 },
  disc: { position: 'absolute', inset: 6, borderRadius: 16, backgroundColor: colors.borderColor },
});
