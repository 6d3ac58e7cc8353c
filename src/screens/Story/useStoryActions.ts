/*
 * Ties the story on screen to its reports, its list's watched mark and its buttons. The caller
 * passes the stories and the current position, and the hook picks the story from them at each
 * render. Showing a story reports it through an effect, while the returned functions wait for the
 * buttons and the poll. Details and sharing first call `pause`, so the story is held before the
 * leader is taken elsewhere.
 */
import { useEffect, useEffectEvent } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { STORY_EVENTS } from '@/analytics/eventGroups';
import type { Id } from '@/api/reply';
import { shareOnWhatsapp } from '@/components/sharing/shareOnWhatsapp';
import { openLink } from '@/routes/openLink';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { updateViewedStories } from '@/store/slices/misc';

import { buttonsOf, type StoryItem } from './storyItem';

type Place = {
  stories: StoryItem[];
  position: number;
  listIndex: number;
  isActive: boolean;
  pause: () => void;
};

const yesOrNo = (isSo: boolean) => (isSo ? 'yes' : 'no');

/** Reports the story that is shown, marks its list as watched, and does what its buttons ask. */
export function useStoryActions({ stories, position, listIndex, isActive, pause }: Place) {
  const dispatch = useDispatch();
  const leaderName = useAppSelector((state) => selectUser(state).name);
  const story = stories[position];
  const named = {
    list_name: story?.pl_title,
    story_name: story?.story_name,
    story_position: position,
  };
  const placed = {
    ...named,
    list_position: story?.list_position,
    current_list_position: listIndex,
  };

  // As an effect event it reads the newest props without being a dependency, so a change of
  // `listIndex` or of the number of stories alone doesn't report the story again.
  const markSeen = useEffectEvent(() => {
    const { hasShare, hasDetails } = buttonsOf(story);
    trackEvent(STORY_EVENTS.STORY_VIEWED, {
      ...named,
      list_position: listIndex,
      share_button: yesOrNo(hasShare),
      details_button: yesOrNo(hasDetails),
    });
    // An id of '12' gives 12, while a missing story gives the text 'undefined' and so NaN, which
    // the next line keeps out of the store.
    const listId = parseInt(String(story?.id), 10);
    // The list counts as watched at its last story: with four stories that is position 3.
    if (position === stories.length - 1 && !isNaN(listId)) dispatch(updateViewedStories([listId]));
  });
  // Runs when the story changes and when the face becomes active, so coming back to a face reports
  // its story once more.
  useEffect(() => {
    if (isActive) markSeen();
  }, [isActive, story]);

  return {
    showDetails() {
      trackEvent(STORY_EVENTS.STORY_SEE_DETAILS, placed);
      pause();
      openLink(story?.link, story?.link_type);
    },

    share() {
      pause();
      // Without a `PL` template the text is empty. The name is given to `replace` as a function,
      // because in a plain string it would read signs such as `$&` as patterns.
      const { template, image_link: image } = story?.sharingTemplate?.PL ?? {};
      // Stories fill the first placeholder only, unlike `fillTemplate`.
      const text = (template ?? '').replace('$$leaderName', () => leaderName ?? '');
      // The sharing link goes along only with a picture; without one the message is the text
      // alone.
      const message = image ? `${text} \n ${story?.sharingLink ?? ''}` : text;
      void shareOnWhatsapp({ message, image });
      trackEvent(STORY_EVENTS.STORY_SHARED, image ? { list_name: named.list_name } : placed);
    },

    reportAnswer: (answer: { pollId: Id; answerId: Id }) =>
      trackEvent(STORY_EVENTS.STORY_POLL_ANSWERED, { ...placed, ...answer }),
  };
}
