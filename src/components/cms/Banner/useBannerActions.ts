/*
 * Turns presses on a banner into an event, followed by a link or a WhatsApp share. A banner that
 * shares itself sends a captured view if there is one, and otherwise the plain share made from its
 * fields. The pressShare path alone asks the leader gate first.
 */
import { useRef } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { useFirstPress } from '@/behaviour/useFirstPress';
import { useLeaderGate } from '@/behaviour/useLeaderGate';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { shareCaptured } from '@/components/sharing/shareCaptured';
import { shareOnWhatsapp } from '@/components/sharing/shareOnWhatsapp';
import type { Capturable } from '@/components/ui/pictures/CapturableView';
import { openLink } from '@/routes/openLink';

import { entityShare } from '../entityShare';
import { reportBannerClick } from '../reportBannerClick';
import type { WidgetProps } from '../types';

export const sharesItself = ({ sub_type }: WidgetProps) =>
  sub_type === 'full_background_no_cta_direct_share';

export function useBannerActions(banner: WidgetProps) {
  const { captureRef, customEvent } = banner;
  const { canLeaderUseApp } = useLeaderGate();
  const { run } = useOneAtATime();
  const card = useRef<Capturable>(null);
  const share = entityShare(banner);

  // A capture takes a moment, in which a second tap would open WhatsApp a second time.
  const shareView = (view: Capturable | null | undefined, phoneNumber?: string | null) =>
    void run(() =>
      view ? shareCaptured(view, { ...share, phoneNumber }) : shareOnWhatsapp(share),
    );

  // The refs are read when the press comes, since they are still empty during the first render. A
  // linked banner never falls back to its own card; an unlinked one does, but captureRef goes
  // first.
  const shareLinked = useFirstPress(() => shareView(captureRef?.current, banner.userPhone));
  const shareUnlinked = useFirstPress(() => shareView(captureRef?.current ?? card.current));

  return {
    /** The banner's own picture with its overlay. */
    card,

    /** A tap on a linked banner, and every button but the share button. */
    follow() {
      // A custom event replaces the usual click report, so one press is not counted twice.
      if (customEvent) trackEvent(customEvent, banner.customEventData ?? {});
      else reportBannerClick(banner);
      if (sharesItself(banner)) shareLinked();
      else openLink(banner.link, banner.link_type);
    },

    // Without a link there is nothing to open, so a banner that does not share itself just reports
    // the tap.
    tapUnlinked() {
      reportBannerClick(banner);
      if (sharesItself(banner)) shareUnlinked();
    },

    pressShare() {
      if (canLeaderUseApp()) void shareOnWhatsapp(share);
    },
  };
}
