/*
 * Gives a tile its ways to pass a picture on. The tile hands `card` to its picture, and `share`
 * and `save` later capture whatever view that ref holds. Both run through the same `capturing`
 * guard, and taps, shares and successful saves are reported along the way.
 */
import { useRef } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { DPG_EVENTS } from '@/analytics/eventGroups';
import { useFirstPress } from '@/behaviour/useFirstPress';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { fillTemplate } from '@/components/sharing/fillTemplate';
import { runWithStoragePermission } from '@/components/sharing/runWithStoragePermission';
import { shareCaptured } from '@/components/sharing/shareCaptured';
import type { Capturable } from '@/components/ui/pictures/CapturableView';
import { t } from '@/i18n';
import { files } from '@/platform/files';
import { showLongToast } from '@/platform/toast';

import type { WidgetProps } from '../types';

const SAVING_TEXTS = {
  saved: 'photoSaved',
  exists: 'photoAlreadySaved',
  failed: 'photoNotSaved',
} as const;

/**
 * A link that already has a question mark gets `&utm_source=DPG`, another gets `?utm_source=DPG`,
 * so the link's own parameters survive. A missing link counts as empty text.
 */
function messageOf({ sharingTemplate, sharingLink }: WidgetProps) {
  const link = sharingLink ?? '';
  const joint = link.includes('?') ? '&' : '?';
  return `${fillTemplate(sharingTemplate?.template)} ${link}${joint}utm_source=DPG`;
}

/**
 * A rejected save becomes the outcome `failed`, so each outcome leads to a toast. Only `saved` is
 * tracked; a picture that was there before is not counted again.
 */
async function saveAmongPictures(title: string, picture: string) {
  const outcome = await files.savePicture(`${title}.jpg`, picture).catch(() => 'failed' as const);
  if (outcome === 'saved') trackEvent(DPG_EVENTS.DPG_SAVE, {});
  showLongToast(
    t(`screens/LeaderTraining/BannerListHorizontal/${SAVING_TEXTS[outcome]}`),
    'bottom',
  );
}

/** Shares or saves a tile's picture together with the overlay that names the leader. */
export function useGreeting(tile: WidgetProps) {
  const card = useRef<Capturable>(null);
  const capturing = useOneAtATime();
  // A guard of its own for the permission and writing step, which runs while `capturing` is still
  // busy with `save`.
  const writing = useOneAtATime();
  const title = tile.title_ref ?? '';
  const report = (name: string) =>
    trackEvent(name, { banner_title: title, list_title: tile.listTitle ?? '' });

  // Both reports go out before the ref is looked at, so they count taps, not finished shares.
  async function share() {
    report(DPG_EVENTS.DPG_BANNER_TAP);
    report(DPG_EVENTS.DPG_SHARE);
    if (card.current) await shareCaptured(card.current, { message: messageOf(tile) });
  }

  // A missing card and a failed capture end alike, with no picture: the permission is then not
  // asked for.
  async function save() {
    const picture = await card.current?.capture('base64').catch(() => '');
    if (picture)
      await runWithStoragePermission(writing.run, () => saveAmongPictures(title, picture));
  }

  // The capture ends before a slow second tap.
  const shareOnce = useFirstPress(() => void capturing.run(share));

  return {
    card,
    reportTap: () => report(DPG_EVENTS.DPG_BANNER_TAP),
    share: shareOnce,
    save: () => void capturing.run(save),
  };
}
