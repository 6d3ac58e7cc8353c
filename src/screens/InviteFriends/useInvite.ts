/*
 * Sends one contact the shop's message and card over WhatsApp, then records it in three places:
 * the row on the screen after a delay, the stored numbers, and the analytics. The mark lives only
 * in the held list, while the stored number brings it back at the next load.
 */
import { useRef } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SHARING_EVENTS } from '@/analytics/eventGroups';
import { InvokeType, shareOnWhatsapp } from '@/components/sharing/shareOnWhatsapp';
import { useWhatsAppMessage } from '@/components/sharing/useWhatsAppMessage';
import { useAppSelector } from '@/store/hooks';
import { selectConfig } from '@/store/slices/configReducer';

import { storeInvitedNumber } from './invitedNumbers';
import type { InviteListEntry } from './inviteList';

/** The row moves only when WhatsApp has covered it. */
const MARK_DELAY_MS = 1000;

/** Gives the step that sends the invitation, with the leader's business card, to one contact. */
export function useInvite(markInvited: (key: string) => void) {
  const message = useWhatsAppMessage();
  const image = useAppSelector((state) => selectConfig(state).businessCard?.data?.transparent_url);
  // A ref and not state, because a second press must see the key at once and nothing is drawn from
  // it.
  const awaitingMark = useRef(new Set<string>());

  return async function invite({ key, name, number }: InviteListEntry) {
    // Without the image or the message nothing is sent or recorded. A repeated press on the same
    // contact within the delay is dropped too.
    if (!image || !message || awaitingMark.current.has(key)) return;
    awaitingMark.current.add(key);
    // Not awaited: the mark, the stored number and the event follow the press, not the outcome of
    // the sharing.
    void shareOnWhatsapp({ message, image, invoke: InvokeType.whatsapp, phoneNumber: number });
    setTimeout(() => {
      awaitingMark.current.delete(key);
      markInvited(key);
    }, MARK_DELAY_MS);

    await storeInvitedNumber(number);
    trackEvent(SHARING_EVENTS.SHOP_SHARE, {
      phone_number: number,
      contact_name: name,
      screen_name: 'Contact sync page',
    });
  };
}
