import type { TicketPayloadEntry } from '../../src/api/records/support';
import { isRecord } from '../../src/api/reply';
import type { RaisedTicket } from '../../src/api/support';
import { escapeMarkup } from '../media/markup';
import { now } from '../neighbourhood/days';
import type { Say, Words } from '../neighbourhood/language';
import type { Reader } from '../neighbourhood/reader';
import type { Order } from '../trade/orders';
import { HELP_ITEMS } from './items';
import { HELP_LISTS } from './lists';
import { aboutOrder } from './ticket';
import { isOpen, tickets, ticketsOf } from './tickets';

const ANY_PROBLEM: Words = ['कोई और समस्या', 'Another problem'];

const rowTitleOf = ({ dataKey, value }: TicketPayloadEntry) =>
  [...HELP_LISTS.values()]
    .filter((list) => list.dataKey === dataKey)
    .flatMap(({ sections }) => sections.flatMap(({ rows }) => rows))
    .find((row) => row.value === value)?.title;

const paragraphs = (text: string) =>
  text
    .split('\n')
    .map((line) => `<p>${escapeMarkup(line)}</p>`)
    .join('');

function answerHtml(label: string | undefined, answer: unknown) {
  if (Array.isArray(answer)) {
    return answer.map((address) => `<img src="${escapeMarkup(String(address))}" />`).join('');
  }
  const text = String(answer).trim();
  return text && (label ? `<p><b>${escapeMarkup(label)}</b></p>` : '') + paragraphs(text);
}

function entryHtml(entry: TicketPayloadEntry, say: Say) {
  const { dataKey, render, value } = entry;
  if (render === 'ORDER_ITEMS') return paragraphs(`${say('ऑर्डर', 'Order')} ${value}`);
  if (!isRecord(value)) {
    const title = rowTitleOf(entry);
    return paragraphs(title ? say(...title) : String(value));
  }
  return Object.entries(value)
    .filter(([key]) => key !== 'inputType')
    .map(([key, answer]) => {
      const label = HELP_ITEMS.get(dataKey)?.fields?.find((one) => one.dataKey === key)?.label;
      return answerHtml(label && say(...label), answer);
    })
    .join('');
}

/** What was chosen counts, not the words in which a form was filled. */
const problemOf = (answers: TicketPayloadEntry[]) =>
  answers
    .map(({ dataKey, value }) => (isRecord(value) ? dataKey : `${dataKey}=${value}`))
    .join(' ');

export function raiseTicket(
  { ledger, leader, say }: Reader,
  answers: TicketPayloadEntry[],
  order: Order | undefined,
): RaisedTicket {
  const problem = problemOf(answers);
  const earlier = ticketsOf(ledger, leader.phone).find(
    (one) => one.problem === problem && isOpen(one),
  );
  if (earlier) return { id: earlier.ticket_id, duplicate: true };

  const book = ledger.open(tickets);
  const id = Math.max(...book.map(({ ticket_id }) => ticket_id)) + 1;
  const topic = answers[0]?.value;
  book.push({
    ticket_id: id,
    leaderPhone: leader.phone,
    problem,
    subject: [...(answers.map(rowTitleOf).findLast(Boolean) ?? ANY_PROBLEM)],
    cf_issue_level_1: typeof topic === 'string' ? topic : 'OTHER_HELP',
    description_new: answers.map((answer) => entryHtml(answer, say)).join(''),
    conversations: [],
    created_at: now(),
    ...aboutOrder(order),
  });
  return { id, duplicate: false };
}
