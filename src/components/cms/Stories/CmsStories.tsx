import { ScrollView, StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { STORY_EVENTS } from '@/analytics/eventGroups';
import type { StoryCircle } from '@/api/records/story';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { readPictureAddress } from '@/components/ui/pictures/pictures';
import { Pressable } from '@/components/ui/press/Pressable';
import { AppText } from '@/components/ui/text/AppText';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { colors } from '@/theme/colors';

import type { WidgetProps } from '../types';
import { useStoryRow } from './useStoryRow';

type CircleProps = { circle: StoryCircle; isWatched: boolean; onPress: () => void };

function Circle({ circle, isWatched, onPress }: CircleProps) {
  return (
    <Pressable role="button" onPress={onPress} style={styles.circle}>
      <View style={[styles.ring, isWatched && styles.watchedRing]}>
        <CachedImage source={{ uri: readPictureAddress(circle.image) }} style={styles.picture} />
      </View>
      <AppText center style={[styles.title, isWatched && styles.watchedTitle]}>
        {circle.pl_title?.trim()}
      </AppText>
    </Pressable>
  );
}

/** A circle for each story list. A tap opens the viewer on that list. */
export function CmsStories({ list_items }: WidgetProps) {
  const { circles, isWatched } = useStoryRow(list_items);
  const userId = useAppSelector((state) => selectUser(state).user_id);
  const { navigate } = useAppNavigation();
  if (circles.length === 0) return null;

  function open({ cx_title }: StoryCircle, list_position: number) {
    trackEvent(STORY_EVENTS.STORY_CLICKED, { list_name: cx_title, list_position });
    navigate('Story', { cmsIds: circles, userId, list_position });
  }

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
      testID="stories-row"
    >
      {circles.map((circle, index) => (
        <Circle
          key={`${circle.id}-${index}`}
          circle={circle}
          isWatched={isWatched(circle)}
          onPress={() => open(circle, index)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 120, gap: 10, paddingHorizontal: 15, paddingVertical: 5 },
  circle: { width: 70, paddingTop: 12, alignItems: 'center' },
  ring: {
    width: 60,
    height: 60,
    borderRadius: 30,
    borderWidth: 2,
    borderColor: colors.primary,
    alignItems: 'center',
    justifyContent: 'center',
  },
  watchedRing: { borderColor: colors.lightMediumBlack },
  picture: { width: 52, height: 52, borderRadius: 26, backgroundColor: colors.primary },
  title: { width: 70, marginTop: 5, fontSize: 11.8, lineHeight: 17, color: colors.black },
  watchedTitle: { color: colors.lightMediumBlack },
});
