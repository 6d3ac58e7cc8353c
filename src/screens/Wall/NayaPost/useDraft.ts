import { useEffect, useRef, useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { TIMELINE_EVENTS } from '@/analytics/eventGroups';
import { deleteImage } from '@/api/media';
import { NO_TEXT } from '@/api/records/wall';
import { t } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { isOn } from '@/routes/params';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';

import { useOwnMember } from '../member';
import {
  attachmentsOf,
  type Choice,
  displacedBy,
  type Media,
  uploadChoice,
  type UploadedMedia,
} from './media';
import { postDelivery, type Posted } from './postDelivery';

type Draft = { stage: 'writing' | 'uploading' | 'sending' | 'posted'; media?: Media };

function sayPostFailed() {
  showAlert(
    t('screens/Wall/NayaPost/tryAgain'),
    t('screens/Wall/NayaPost/postUploadFailed'),
    [{ text: t('screens/Wall/NayaPost/okay') }],
    { cancelable: true },
  );
}

/** The post's media and its way to the service. One thing happens at a time. */
export function useDraft() {
  const { createdFromTemplate } = useRouteParams<'NayaPost'>();
  const { goBack } = useAppNavigation();
  const { id = '' } = useOwnMember();
  const [delivery] = useState(() => postDelivery(id));
  const [shown, setShown] = useState<Draft>({ stage: 'writing' });
  // The pickers and the viewer call back long after they were opened.
  const draft = useRef(shown);

  useEffect(() => void delivery.noteEarlierPosts(), [delivery]);

  function change(fields: Partial<Draft>) {
    if (draft.current.stage === 'posted') return;
    draft.current = { ...draft.current, ...fields };
    setShown(draft.current);
  }

  function finish({ post, uuid }: Posted) {
    if (draft.current.stage === 'posted') return;
    change({ stage: 'posted' });
    const media_type = post.attachments[0]?.type ?? '';
    trackEvent(TIMELINE_EVENTS.NEW_POST_DONE, { post_id: uuid, media_type });
    goBack();
  }

  /** The files stay as long as a post that got no answer may carry them. */
  function deleteAtService(files: UploadedMedia[]) {
    if (files.length === 0) return;
    delivery
      .findUnanswered()
      .then(async (posted) => {
        if (posted) finish(posted);
        else await Promise.all(files.map(({ url }) => deleteImage(url)));
      })
      .catch(() => {});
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

  async function send(text: string) {
    const { stage, media } = draft.current;
    if (stage !== 'writing' || !(text.trim() || media)) return;
    change({ stage: 'sending' });
    const posted = await delivery.send({
      content: text.trim() || NO_TEXT,
      attachments: attachmentsOf(media),
      created_from_template:
        createdFromTemplate === undefined ? undefined : isOn(createdFromTemplate),
    });
    if (posted) return finish(posted);
    change({ stage: 'writing' });
    sayPostFailed();
  }

  return { ...shown, attach, remove, send };
}
