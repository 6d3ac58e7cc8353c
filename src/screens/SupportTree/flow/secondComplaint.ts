import { recordOf } from '@/api/outcome';
import type { SupportTicketDetails, TicketPayloadEntry } from '@/api/records/support';
import { type Id, recordsIn } from '@/api/reply';
import { fetchTicketDetails, sendReply } from '@/api/support';
import { sendOnce } from '@/behaviour/sendOnce';
import { readHtml } from '@/components/ui/text/html/readHtml';

import { buildReplyHtml } from '../SupportTicket/buildReplyHtml';

/** What she has written into the forms of a walk, and the addresses of her photos. */
function complaintOf(walk: TicketPayloadEntry[]) {
  const given = walk
    .flatMap(({ value }) => (typeof value === 'object' ? Object.entries(value) : []))
    .filter(([field]) => field !== 'inputType')
    .map(([, answer]) => answer);
  return {
    texts: given.filter((answer) => typeof answer === 'string').filter((text) => text.trim()),
    photos: given.filter((answer) => typeof answer === 'object').flat(),
  };
}

const asWords = (text: string) => ` ${text.trim().replace(/\s+/g, ' ')} `;

function ownWordsIn({ description_new, conversations }: SupportTicketDetails) {
  const replies = recordsIn(conversations).filter(({ incoming }) => incoming);
  const blocks = [description_new, ...replies.map(({ body, body_new }) => body_new || body)]
    .flatMap((html) => readHtml(html ?? ''))
    .map((block) =>
      'runs' in block ? block.runs.map(({ text }) => text).join('') : block.picture,
    );
  return asWords(blocks.join(' '));
}

/**
 * For an open problem the service opens no second ticket: what she has written goes to the first as
 * a reply. After a failed try it may stand there already. Nothing when she has signed out meanwhile.
 */
export async function addToTicket(ticket_id: Id, walk: TicketPayloadEntry[], hasFailed: boolean) {
  const { texts, photos } = complaintOf(walk);

  async function isThere() {
    const held = ownWordsIn(recordOf(await fetchTicketDetails(ticket_id)));
    return [...texts, ...photos].every((one) => held.includes(asWords(one)));
  }

  if (texts.length + photos.length === 0 || (hasFailed && (await isThere()))) return true;
  const reply = buildReplyHtml(texts.join('\n'), photos);
  return sendOnce(`complaint ${reply}`, () => sendReply({ ticket_id, reply }), isThere, {
    tellFailure(error) {
      throw error;
    },
  });
}
