/*
 * Reports the sharing of a list and sends its poster, text and link to WhatsApp, either through a
 * plain function or through a ready green button that calls it.
 */
import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SHARING_EVENTS } from '@/analytics/eventGroups';
import { shareOnWhatsapp } from '@/components/sharing/shareOnWhatsapp';

import { entityShare } from '../entityShare';
import { GreenShareButton } from '../GreenShareButton';

type Text = string | null | undefined;

export type ListShare = {
  template: Text;
  image: Text;
  sharingLink: Text;
  /** The title of the list that is shared. */
  title_ref: string;
};

export function shareList({ template, image, sharingLink, title_ref }: ListShare) {
  trackEvent(SHARING_EVENTS.LIST_SHARE, { pl_title: title_ref, source: 'thumbnail' });
  // `ListShare` is flat, while `entityShare` takes the text and picture nested in
  // `sharingTemplate`, so they are regrouped here.
  void shareOnWhatsapp(
    entityShare({ sharingTemplate: { template, image_link: image }, sharingLink }),
  );
}

export function WaBannerListShare(share: ListShare) {
  return <GreenShareButton onPress={() => shareList(share)} />;
}
