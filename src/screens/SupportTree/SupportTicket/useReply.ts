import { useRef, useState } from 'react';

import type { SupportTicketDetails } from '@/api/records/support';
import { recordsIn } from '@/api/reply';
import { sendReply } from '@/api/support';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { ifLost } from '@/behaviour/ifLost';
import { useOneAtATime } from '@/behaviour/useOneAtATime';

import { buildReplyHtml } from './buildReplyHtml';
import { useReplyPhotos } from './useReplyPhotos';

type Screen = {
  lookAgain: () => Promise<SupportTicketDetails | undefined>;
  showNewest: () => void;
};

const ownMessages = (ticket?: SupportTicketDetails) =>
  recordsIn(ticket?.conversations).filter(({ incoming }) => incoming).length;

/** The reply that is being written. What is added while it is on its way stays for the next. */
export function useReply(ticket: SupportTicketDetails, { lookAgain, showNewest }: Screen) {
  const [text, setText] = useState('');
  const photos = useReplyPhotos();
  const { run, isBusy } = useOneAtATime();
  const unanswered = useRef<{ reply: string; before: number }>(undefined);
  // The ticket on view lacks a reply when the load after it has failed.
  const acceptedCount = useRef(0);
  const { entries } = photos;
  const hasContent = text.trim() !== '' || (entries.length > 0 && entries.every(({ url }) => url));

  function clearWhatWasSent() {
    setText((now) => (now === text ? '' : now));
    entries.filter(({ url }) => url).forEach(({ id }) => photos.remove(id));
  }

  /** A reply that got no answer may stand all the same: nothing goes out until that is known. */
  async function deliver(reply: string) {
    const lost = unanswered.current;
    const known = lost ? await lookAgain() : ticket;
    if (!known) return 'failed';
    if (lost?.reply === reply && ownMessages(known) > lost.before) return 'found';

    unanswered.current = undefined;
    const before = Math.max(ownMessages(known), acceptedCount.current);
    const call = sendReply({ reply, ticket_id: ticket.ticket_id });
    if (await ifAccepted(ifLost(call, () => (unanswered.current = { reply, before })))) {
      acceptedCount.current = before + 1;
      return 'accepted';
    }
    return unanswered.current && ownMessages(await lookAgain()) > before ? 'found' : 'failed';
  }

  async function send() {
    const addresses = entries.map(({ url }) => url);
    const outcome = await deliver(buildReplyHtml(text, addresses));
    if (outcome === 'failed') return;
    unanswered.current = undefined;
    clearWhatWasSent();
    if (outcome === 'found' || (await lookAgain())) showNewest();
  }

  return {
    text,
    photos,
    isSending: isBusy,
    canSend: hasContent && !isBusy,
    write(written: string) {
      setText(written);
      photos.closeChooser();
    },
    send: () => run(send),
  };
}

export type Reply = ReturnType<typeof useReply>;
