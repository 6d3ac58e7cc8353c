import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { SupportTicketDetails } from '@/api/records/support';
import { recordsIn } from '@/api/reply';
import { sendReply } from '@/api/support';
import { sendOnce } from '@/behaviour/sendOnce';
import { unsentDrafts } from '@/behaviour/unsentDrafts';
import { useIsMounted } from '@/behaviour/useIsMounted';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import type { PhotoEntry } from '@/components/photos/usePhotoUploads';
import { tellChanged } from '@/store/changes';

import { buildReplyHtml } from './buildReplyHtml';
import { useReplyPhotos } from './useReplyPhotos';

type Draft = { text: string; photos: PhotoEntry[] };

const unsent = unsentDrafts<Draft>();

function keepAt(subject: string, draft: Draft) {
  if (draft.text.trim() || draft.photos.length > 0) unsent.keep(subject, draft);
}

type Screen = { lookAgain: () => Promise<SupportTicketDetails>; showNewest: () => void };

const ownMessages = (ticket: SupportTicketDetails) =>
  recordsIn(ticket.conversations).filter(({ incoming }) => incoming).length;

/** What one draft has and the other hasn't. */
const without = (draft: Draft, other?: Draft): Draft => ({
  text: draft.text === other?.text ? '' : draft.text,
  photos: draft.photos.filter((photo) => !other?.photos.includes(photo)),
});

/**
 * The reply that is being written. What is added while it is on its way stays for the next. Left unsent,
 * or failed after she has gone on, it waits at its ticket.
 */
export function useReply(ticket: SupportTicketDetails, { lookAgain, showNewest }: Screen) {
  const { ticket_id } = ticket;
  const subject = `reply ${ticket_id}`;
  const [text, setText] = useState('');
  const [timesReturned, setTimesReturned] = useState(0);
  const photos = useReplyPhotos();
  const { run, isBusy } = useOneAtATime();
  const isMounted = useIsMounted();
  // The ticket on view lacks a reply when the load after it has failed.
  const knownMessages = useRef(0);
  const { entries } = photos;
  const hasContent = text.trim() !== '' || (entries.length > 0 && entries.every(({ url }) => url));
  const draft = { text, photos: entries.filter(({ url }) => url) };
  const inField = useRef<Draft>(draft);
  const onItsWay = useRef<Draft>(undefined);

  const isFieldEmpty = text === '' && entries.length === 0;
  const takeBack = useEffectEvent(() => {
    const returned = isFieldEmpty ? unsent.take(subject) : undefined;
    if (!returned) return;
    setText(returned.text);
    photos.restore(returned.photos);
    setTimesReturned((times) => times + 1);
  });
  useEffect(() => unsent.subscribe(() => takeBack()), [isFieldEmpty]);

  useEffect(() => void (inField.current = draft));
  useEffect(() => () => keepAt(subject, without(inField.current, onItsWay.current)), [subject]);

  async function send() {
    const reply = buildReplyHtml(
      text,
      entries.map(({ url }) => url),
    );
    const before = Math.max(ownMessages(ticket), knownMessages.current);
    let kept: Draft | undefined;
    onItsWay.current = draft;
    const sent = await sendOnce(
      subject,
      () => sendReply({ reply, ticket_id }),
      async () => {
        const stands = ownMessages(await lookAgain()) > before;
        if (stands && kept) unsent.drop(subject, kept);
        return stands;
      },
      { input: reply },
    );
    onItsWay.current = undefined;
    if (!sent) {
      kept = isMounted() ? without(draft, inField.current) : draft;
      return keepAt(subject, kept);
    }
    knownMessages.current = before + 1;
    setText((now) => (now === text ? '' : now));
    draft.photos.forEach(({ id }) => photos.remove(id));
    if (isMounted()) await lookAgain().then(showNewest, () => {});
    else tellChanged('tickets');
  }

  return {
    text,
    photos,
    isSending: isBusy,
    canSend: hasContent && !isBusy,
    /** Each one that comes back is another: the second tap on "Send" must not send it unseen. */
    timesReturned,
    write(written: string) {
      setText(written);
      photos.closeChooser();
    },
    send: () => run(send),
  };
}

export type ReplyDraft = ReturnType<typeof useReply>;
