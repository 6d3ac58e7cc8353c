import { useRef, useState } from 'react';

import type { SupportTicketDetails } from '@/api/records/support';
import { recordsIn } from '@/api/reply';
import { sendReply } from '@/api/support';
import { sendOnce } from '@/behaviour/sendOnce';
import { useOneAtATime } from '@/behaviour/useOneAtATime';

import { buildReplyHtml } from './buildReplyHtml';
import { useReplyPhotos } from './useReplyPhotos';

type Screen = { lookAgain: () => Promise<SupportTicketDetails>; showNewest: () => void };

const ownMessages = (ticket: SupportTicketDetails) =>
  recordsIn(ticket.conversations).filter(({ incoming }) => incoming).length;

/** The reply that is being written. What is added while it is on its way stays for the next. */
export function useReply(ticket: SupportTicketDetails, { lookAgain, showNewest }: Screen) {
  const [text, setText] = useState('');
  const photos = useReplyPhotos();
  const { run, isBusy } = useOneAtATime();
  // The ticket on view lacks a reply when the load after it has failed.
  const knownMessages = useRef(0);
  const { entries } = photos;
  const hasContent = text.trim() !== '' || (entries.length > 0 && entries.every(({ url }) => url));

  async function send() {
    const { ticket_id } = ticket;
    const reply = buildReplyHtml(
      text,
      entries.map(({ url }) => url),
    );
    const before = Math.max(ownMessages(ticket), knownMessages.current);
    const sent = await sendOnce(
      `reply ${ticket_id}`,
      () => sendReply({ reply, ticket_id }),
      async () => ownMessages(await lookAgain()) > before,
      { input: reply },
    );
    if (!sent) return;
    knownMessages.current = before + 1;
    setText((now) => (now === text ? '' : now));
    entries.filter(({ url }) => url).forEach(({ id }) => photos.remove(id));
    if (sent.found) showNewest();
    else await lookAgain().then(showNewest, () => {});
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

export type ReplyDraft = ReturnType<typeof useReply>;
