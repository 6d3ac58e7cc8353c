import { useEffect, useEffectEvent, useState } from 'react';

import type { SupportTicketDetails } from '@/api/records/support';
import { recordsIn } from '@/api/reply';
import { sendReply } from '@/api/support';
import { inTurn } from '@/api/turns';
import { sendOnce } from '@/behaviour/sendOnce';
import { unsentDrafts } from '@/behaviour/unsentDrafts';
import { useIsMounted } from '@/behaviour/useIsMounted';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import type { PhotoEntry } from '@/components/photos/usePhotoUploads';
import { tellChanged } from '@/store/changes';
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

/**
 * The reply that is being written. One that is left, or that fails, waits at its ticket until no words are
 * in the field and nothing is on its way.
 */
export function useReply(ticket: SupportTicketDetails, { lookAgain, showNewest }: Screen) {
  const { ticket_id } = ticket;
  const subject = `reply ${ticket_id}`;
  const [text, setText] = useState('');
  const [timesReturned, setTimesReturned] = useState(0);
  const photos = useReplyPhotos();
  const { run, isBusy } = useOneAtATime();
  const isMounted = useIsMounted();
  const { entries } = photos;
  const draft = { text, photos: entries.filter(({ url }) => url) };
  const hasContent = text.trim() !== '' || (entries.length > 0 && entries.every(({ url }) => url));

  function keep(left: Draft) {
    if (left.text.trim() || left.photos.length > 0) unsent.keep(subject, left);
  }

  const takeBack = useEffectEvent(() => {
    // A photo that was still uploading has stayed in the field: its words come back to it.
    const returned = text ? undefined : unsent.take(subject);
    if (!returned) return;
    setText(returned.text);
    photos.restore(returned.photos);
    setTimesReturned((times) => times + 1);
  });
  useEffect(() => (isBusy ? undefined : unsent.subscribe(() => takeBack())), [isBusy]);

  const leave = useEffectEvent(() => keep(draft));
  useEffect(() => () => leave(), []);

  async function deliver(sent: Draft, reply: string) {
    // They are counted, so another's arrival must not be taken for this one's.
    const before = Math.max(ownMessages(ticket), knownMessages.get(subject) ?? 0);
    async function stands() {
      const messages = ownMessages(await lookAgain());
      if (messages <= before) return false;
      knownMessages.set(subject, messages);
      unsent.drop(subject, (one) => htmlOf(one) === htmlOf(sent));
      tellChanged('tickets');
      return true;
    }
    const arrived = await sendOnce(subject, () => sendReply({ reply, ticket_id }), stands, {
      input: htmlOf(sent),
    });
    if (!arrived) return keep(sent);
    if (!arrived.found) knownMessages.set(subject, before + 1);
    if (isMounted()) await lookAgain().then(showNewest, () => {});
    // The ticket may have been opened again meanwhile.
    else tellChanged('tickets');
  }

  function send() {
    // A photo that still uploads stays behind, but gives the reply its longer form.
    const reply = htmlOf({ text, photos: entries });
    setText('');
    draft.photos.forEach(({ id }) => photos.remove(id));
    return inTurn(subject, () => deliver(draft, reply));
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
