import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { SupportTicketDetails } from '@/api/records/support';
import { recordsIn } from '@/api/reply';
import { sendReply } from '@/api/support';
import { sendOnce } from '@/behaviour/sendOnce';
import { unsentDrafts } from '@/behaviour/unsentDrafts';
import { useIsMounted } from '@/behaviour/useIsMounted';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import type { PhotoEntry } from '@/components/photos/usePhotoUploads';

import { buildReplyHtml } from './buildReplyHtml';
import { useReplyPhotos } from './useReplyPhotos';

const unsent = unsentDrafts<{ text: string; photos: PhotoEntry[] }>();

type Screen = { lookAgain: () => Promise<SupportTicketDetails>; showNewest: () => void };

const ownMessages = (ticket: SupportTicketDetails) =>
  recordsIn(ticket.conversations).filter(({ incoming }) => incoming).length;

/**
 * The reply that is being written. What is added while it is on its way stays for the next. Left unsent,
 * or failed after she has left, it waits at its ticket.
 */
export function useReply(ticket: SupportTicketDetails, { lookAgain, showNewest }: Screen) {
  const { ticket_id } = ticket;
  const subject = `reply ${ticket_id}`;
  const [text, setText] = useState('');
  const photos = useReplyPhotos();
  const { run, isBusy } = useOneAtATime();
  const isMounted = useIsMounted();
  // The ticket on view lacks a reply when the load after it has failed.
  const knownMessages = useRef(0);
  const { entries } = photos;
  const draft = { text, photos: entries.filter(({ url }) => url) };
  const isEmpty = text === '' && entries.length === 0;
  const hasContent = text.trim() !== '' || (entries.length > 0 && entries.every(({ url }) => url));

  const takeBack = useEffectEvent(() => {
    const returned = isEmpty ? unsent.take(subject) : undefined;
    if (!returned) return;
    setText(returned.text);
    photos.restore(returned.photos);
  });
  useEffect(() => unsent.subscribe(() => takeBack()), [isEmpty]);

  const leave = useEffectEvent(() => {
    // One on its way comes back only if it fails.
    if (!isBusy && (text.trim() || draft.photos.length > 0)) unsent.keep(subject, draft);
  });
  useEffect(() => () => leave(), []);

  async function send() {
    const reply = buildReplyHtml(
      text,
      entries.map(({ url }) => url),
    );
    const before = Math.max(ownMessages(ticket), knownMessages.current);
    const sent = await sendOnce(
      subject,
      () => sendReply({ reply, ticket_id }),
      async () => ownMessages(await lookAgain()) > before,
      { input: reply },
    );
    if (!sent) {
      if (!isMounted()) unsent.keep(subject, draft);
      return;
    }
    knownMessages.current = before + 1;
    setText((now) => (now === text ? '' : now));
    draft.photos.forEach(({ id }) => photos.remove(id));
    await lookAgain().then(showNewest, () => {});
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
