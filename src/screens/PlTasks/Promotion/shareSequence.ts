import { PL_TASKS_EVENTS } from '@/analytics/eventGroups';
import type { PromotionItem } from '@/api/records/task';
import { shareTextonWhatsApp } from '@/components/sharing/shares';
import { t } from '@/i18n';
import { files } from '@/platform/files';
import type { LocalFile } from '@/platform/files/types';
import { sharing } from '@/platform/sharing';
import { showLongToast } from '@/platform/toast';

import { type MediaType, reportShare } from './promotion';

const STEP_MS = 2000;
/** The modal can't be closed: a picture that does not come must not hold it open. */
const LONGEST_PICTURE_MS = 20_000;

export type Share = {
  item: PromotionItem;
  mediaType: MediaType;
  step: 'download' | 'media' | 'text';
  /** Of a video's download, from 0 to 1. */
  progress: number;
  /** Set while a step waits for a tap. */
  goOn?: () => void;
};

type Stage = {
  screen: string;
  update(fields: Partial<Share>): void;
  untilInView(): Promise<void>;
  onStarted?(): void;
  /** Both the picture or video and the text have gone out. */
  onShared?(item: PromotionItem): void;
};

const pause = (ms: number) => new Promise<undefined>((resolve) => setTimeout(resolve, ms));

const fetchPicture = ({ banner_image }: PromotionItem) =>
  Promise.race([
    files.download(banner_image ?? '', 'offer', 'image/png').catch(() => undefined),
    pause(LONGEST_PICTURE_MS),
  ]);

const fetchVideo = ({ video_link }: PromotionItem, { update }: Stage) =>
  files
    .download(video_link ?? '', 'offer', 'video/mp4', (progress) => update({ progress }))
    .catch(() => undefined);

async function untilAllowed({ update }: Stage) {
  if (!sharing.needsTap()) return;
  await new Promise<void>((goOn) => update({ goOn: () => goOn() }));
  update({ goOn: undefined });
}

function handOver(file: LocalFile, mediaType: MediaType) {
  sharing.shareFiles({ app: 'whatsapp', files: [file], message: '' }).then(
    () => showLongToast(t(`components/PlSubTask/shared${mediaType}`)),
    () => {},
  );
}

/** Hands WhatsApp the picture or the video, and then the text with the link. */
export async function runShare({ item, mediaType }: Share, stage: Stage) {
  const isVideo = mediaType === 'Video';
  const download = isVideo ? fetchVideo(item, stage) : fetchPicture(item);
  if (isVideo && !(await download)) return;

  stage.update({ step: 'media' });
  stage.onStarted?.();
  reportShare(PL_TASKS_EVENTS.PROMOTION_ITEM, item, stage.screen, mediaType);
  const [file] = await Promise.all([download, pause(STEP_MS)]);
  if (file) {
    await untilAllowed(stage);
    handOver(file, mediaType);
  } else showLongToast(t('components/PlSubTask/imageMissing'));

  await pause(STEP_MS);
  stage.update({ step: 'text' });
  await stage.untilInView();
  await pause(STEP_MS);
  await untilAllowed(stage);
  void shareTextonWhatsApp(`${item.share_message ?? ''}\n${item.link ?? ''}`).then(() =>
    showLongToast(t('components/PlSubTask/sharedLink')),
  );
  reportShare(PL_TASKS_EVENTS.PROMOTION_LINK_SHARED, item, stage.screen);
  if (file) stage.onShared?.(item);
}
