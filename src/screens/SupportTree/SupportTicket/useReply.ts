import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { SupportTicketDetails } from '@/api/records/support';
import { recordsIn } from '@/api/reply';
import { sendReply } from '@/api/support';
import { inTurn } from '@/api/turns';
import { sendOnce } from '@/behaviour/sendOnce';
import { unsentDrafts } from '@/behaviour/unsentDrafts';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import type { PhotoEntry } from '@/components/photos/usePhotoUploads';
import { leaderMemory } from '@/store/leaderMemory';

import { buildReplyHtml } from './buildReplyHtml';
import { useReplyPhotos } from './useReplyPhotos';

type Draft = { text: string; photos: PhotoEntry[] };

const unsent = unsentDrafts<Draft>();

/** By ticket. The one on view lacks a reply when the load after it has failed. */
const knownMessages = leaderMemory<number>();

type Screen = { lookAgain: () => Promise<SupportTicketDetails>; showNewest: () => void };

const ownMessages = (ticket: SupportTicketDetails) =>
  recordsIn(ticket.conversations).filter(({ incoming }) => incoming).length;

const htmlOf = ({ text, photos }: Draft) =>
  buildReplyHtml(
    text,
    photos.map(({ url }) => url),
  );

/** The reply that is being written. One that is left, or that fails, waits at its ticket for an empty field. */
export function useReply(ticket: SupportTicketDetails, { lookAgain, showNewest }: Screen) {
  const subject = `reply ${ticket.ticket_id}`;
  const [text, setText] = useState('');
  const [timesReturned, setTimesReturned] = useState(0);
  const photos = useReplyPhotos();
  const { run, isBusy } = useOneAtATime();
  // A late failure comes long after a draw.
  const inField = useRef(text);
  const { entries } = photos;
  const draft = { text, photos: entries.filter(({ url }) => url) };
  const hasContent = text.trim() !== '' || (entries.length > 0 && entries.every(({ url }) => url));

  function write(written: string) {
    inField.current = written;
    setText(written);
  }

  function keep(left: Draft) {
    if (left.text.trim() || left.photos.length > 0) unsent.keep(subject, left);
  }

  function takeBack() {
    const returned = inField.current || photos.count() > 0 ? undefined : unsent.take(subject);
    if (!returned) return;
    write(returned.text);
    photos.restore(returned.photos);
    setTimesReturned((times) => times + 1);
  }

  const hear = useEffectEvent(takeBack);
  const leave = useEffectEvent(() => keep(draft));
  useEffect(() => {
    const stop = unsent.subscribe(() => hear());
    return () => {
      stop();
      leave();
    };
  }, []);

  async function deliver(sent: Draft) {
    const reply = htmlOf(sent);
    const before = Math.max(ownMessages(ticket), knownMessages.get(subject) ?? 0);
    async function stands() {
      if (ownMessages(await lookAgain()) <= before) return false;
      unsent.drop(subject, (one) => htmlOf(one) === reply);
      return true;
    }
    const { ticket_id } = ticket;
    const hasArrived = await sendOnce(subject, () => sendReply({ reply, ticket_id }), stands, {
      input: reply,
    });
    if (!hasArrived) return keep(sent);
    knownMessages.set(subject, before + 1);
    await lookAgain().then(showNewest, () => {});
    takeBack();
  }

  function send() {
    write('');
    draft.photos.forEach(({ id }) => photos.remove(id));
    // The messages are counted: another's arrival must not be taken for this one's.
    return inTurn(subject, () => deliver(draft));
  }

  return {
    text,
    photos,
    isSending: isBusy,
    canSend: hasContent && !isBusy,
    /** Each one that comes back is another: the second tap on "Send" must not send it unseen. */
    timesReturned,
    write(written: string) {
      write(written);
      photos.closeChooser();
    },
    send: () => run(send),
  };
}

export type ReplyDraft = ReturnType<typeof useReply>;
