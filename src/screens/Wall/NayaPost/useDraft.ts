import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { TIMELINE_EVENTS } from '@/analytics/eventGroups';
import { NO_TEXT } from '@/api/records/wall';
import { unsentDrafts } from '@/behaviour/unsentDrafts';
import { useIsMounted } from '@/behaviour/useIsMounted';
import { t } from '@/i18n';
import { showLongToast } from '@/platform/toast';
import { isOn } from '@/routes/params';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';

import { useOwnMember } from '../member';
import { attachmentsOf, type Choice, displacedBy, type Media, uploadChoice } from './media';
import { deleteAtService, idsOfOwnPosts, postOnce } from './postOnce';

/** `subject` names it for `sendOnce`: a post that comes back unsent keeps its own. */
type Draft = { subject: string; text: string; media?: Media; hasFailed?: boolean };

type State = Draft & { stage: 'writing' | 'uploading' | 'sending' | 'posted' };

const unsent = unsentDrafts<Draft>();

let drafts = 0;
const emptyDraft = (): State => ({ subject: `post ${++drafts}`, text: '', stage: 'writing' });

/** The post's text and media, and its way to the service. One thing happens at a time. */
export function useDraft() {
  const { createdFromTemplate, postImageUri } = useRouteParams<'NayaPost'>();
  const { goBack, isFocused } = useAppNavigation();
  const { id = '' } = useOwnMember();
  const [shown, setShown] = useState(emptyDraft);
  // The pickers and the viewer call back long after they were opened.
  const draft = useRef(shown);
  const isMounted = useIsMounted();
  const earlierIds = useRef<string[]>(undefined);

  function change(fields: Partial<State>) {
    if (draft.current.stage === 'posted') return;
    draft.current = { ...draft.current, ...fields };
    setShown(draft.current);
  }

  const takeBack = useEffectEvent(() => {
    const { stage, text, media } = draft.current;
    // A card that she has come to post would take the place of the draft's own media.
    const isFree = stage === 'writing' && !text && !media && !postImageUri;
    if (isFree) change({ ...unsent.take(String(id)) });
  });
  const begin = useEffectEvent(async () => {
    takeBack();
    earlierIds.current = await idsOfOwnPosts(id);
  });
  const hear = useEffectEvent(() => isFocused() && takeBack());
  const leave = useEffectEvent(keepIfFailed);
  useEffect(() => {
    void begin();
    const stop = unsent.subscribe(() => hear());
    return () => {
      stop();
      leave();
    };
  }, []);

  /** What she has tried to post waits for her next visit, until it is posted or emptied. */
  function keepIfFailed() {
    const { stage, ...left } = draft.current;
    const isOnItsWay = stage === 'sending' || stage === 'posted';
    if (left.hasFailed && !isOnItsWay && (left.text.trim() || left.media))
      unsent.keep(String(id), left);
  }

  async function attach(choice: Choice) {
    if (draft.current.stage !== 'writing') return;
    change({ stage: 'uploading' });
    const media = await uploadChoice(choice);
    const earlier = draft.current.media;
    change({ stage: 'writing', media: media ?? earlier });
    if (!media) return;
    deleteAtService(displacedBy(media, earlier));
    if (!choice.source) return;
    trackEvent(TIMELINE_EVENTS.NEW_POST_MEDIA_UPLOADED, {
      source: choice.source,
      media_type: choice.type === 'video' ? 'Video' : 'Image',
    });
  }

  function remove(place: number) {
    const { stage, media } = draft.current;
    if (!media || stage === 'sending' || stage === 'posted') return;
    const files = media.files.filter((_, index) => index !== place);
    change({ media: files.length > 0 ? { ...media, files } : undefined });
    if (media.type !== 'image') deleteAtService(media.files);
  }

  async function send() {
    const { stage, subject, text, media } = draft.current;
    if (stage !== 'writing' || !(text.trim() || media)) return;
    change({ stage: 'sending' });
    const posted = await postOnce({
      subject,
      authorId: id,
      earlierIds: earlierIds.current,
      post: {
        content: text.trim() || NO_TEXT,
        attachments: attachmentsOf(media),
        created_from_template:
          createdFromTemplate === undefined ? undefined : isOn(createdFromTemplate),
      },
    });
    if (!posted) {
      change({ stage: 'writing', hasFailed: true });
      if (!isMounted()) keepIfFailed();
      return;
    }
    change({ stage: 'posted' });
    showLongToast(t('screens/Wall/NayaPost/postUploadedSuccessfully'));
    trackEvent(TIMELINE_EVENTS.NEW_POST_DONE, {
      post_id: posted.uuid,
      media_type: media?.type ?? '',
    });
    goBack();
  }

  return { ...shown, write: (text: string) => change({ text }), attach, remove, send };
}
