import { useState } from 'react';

import type { SupportTicketDetails } from '@/api/records/support';
import { recordsIn } from '@/api/reply';
import { sendReply } from '@/api/support';
import { ifLost } from '@/components/Orders/ifLost';
import { ifAccepted } from '@/components/ui/ifAccepted';
import { useOneAtATime } from '@/components/ui/useOneAtATime';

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
  const { entries } = photos;
  const hasContent = text.trim() !== '' || (entries.length > 0 && entries.every(({ url }) => url));

  function clearWhatWasSent() {
    setText((now) => (now === text ? '' : now));
    entries.filter(({ url }) => url).forEach(({ id }) => photos.remove(id));
  }

  async function send() {
    const addresses = entries.map(({ url }) => url);
    const call = sendReply({ reply: buildReplyHtml(text, addresses), ticket_id: ticket.ticket_id });
    const afterLoss: ReturnType<typeof lookAgain>[] = [];
    const accepted = await ifAccepted(ifLost(call, () => afterLoss.push(lookAgain())));

    // Only the answer may have been lost: the conversation then holds the reply.
    if (!accepted && ownMessages(await afterLoss[0]) <= ownMessages(ticket)) return;
    clearWhatWasSent();
    if (!accepted || (await lookAgain())) showNewest();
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
