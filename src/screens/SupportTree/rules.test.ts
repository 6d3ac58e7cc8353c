/*
 * Checks the pure rules of the support screens with tables of input and expected result: when a
 * form counts as filled, how dates read, when a ticket's card asks for a rating or shows one, and
 * how a reply becomes HTML. Nothing is rendered or sent.
 */
import type { FormAnswers } from '@/api/records/support';

import { asksForRating, hasFreshRating } from './rating/levels';
import { closedAt, raisedAt } from './supportDates';
import { isFormFilled } from './SupportItem/formRules';
import { buildReplyHtml } from './SupportTicket/buildReplyHtml';

// A phone number matters only for `textarea_number`: "98765" is too short there, but does no harm
// in a plain `textarea`. Blanks alone are no text.
test.each<[FormAnswers, boolean]>([
  [{}, false],
  [{ text: '  ', inputType: 'textarea' }, false],
  [{ photos: ['a.jpg'], inputType: 'images' }, false],
  [{ text: 'a', photos: [], inputType: 'images' }, true],
  [{ text: 'a', phone: '98765', inputType: 'textarea_number' }, false],
  [{ text: 'a', phone: '98765', inputType: 'textarea' }, true],
  [{ phone: '9876543210', inputType: 'textarea_number' }, true],
])('the form %j is filled: %s', (answers, isFilled) => {
  expect(isFormFilled(answers)).toBe(isFilled);
});

// Months count from 0, so 7 is August. Hour 0 has to read as 12 a.m. and hour 12 as 12 p.m.
test.each([
  [new Date(2021, 7, 1, 0, 5), '01 Aug 2021, 12:05 a.m.', '1st Aug 2021, 12:05 a.m.'],
  [new Date(2021, 7, 12, 12, 30), '12 Aug 2021, 12:30 p.m.', '12th Aug 2021, 12:30 p.m.'],
  [new Date(2021, 8, 22, 15, 7), '22 Sep 2021, 03:07 p.m.', '22nd Sep 2021, 03:07 p.m.'],
  ['soon', '', ''],
  [null, '', ''],
])('%s reads "%s" and "%s"', (date, raised, closed) => {
  expect([raisedAt(date), closedAt(date)]).toEqual([raised, closed]);
});

// Offsets count: 15:00+05:30 is 09:30 UTC, before the solution, so the card asks again.
// 15:30+05:30 is 10:00 UTC exactly, and as neither time is later, it neither asks nor shows.
test.each([
  [{}, { asks: true, shows: false }],
  [
    { rating: '4', rating_date: '2024-03-05T10:00:01Z' },
    { asks: false, shows: true },
  ],
  [
    { rating: 4, rating_date: '2024-03-05T15:00:00+05:30' },
    { asks: true, shows: false },
  ],
  [
    { rating: 4, rating_date: '2024-03-05T15:30:00+05:30' },
    { asks: false, shows: false },
  ],
  [{ rating: 4 }, { asks: false, shows: false }],
  [{ cancelled_at: '2024-03-06T10:00:00Z' }, { asks: false, shows: false }],
  [{ resolved_at: null }, { asks: false, shows: false }],
])('the card of a ticket solved at 10:00 UTC with %j: %j', (fields, card) => {
  // `fields` is spread last, so that a row can also replace `resolved_at`, as the one with null
  // does.
  const ticket = { ticket_id: 1, resolved_at: '2024-03-05T10:00:00Z', ...fields };
  expect({ asks: asksForRating(ticket), shows: hasFreshRating(ticket) }).toEqual(card);
});

// Quotes stay as they are in the text but are escaped in an address, where they would end the
// attribute.
test.each([
  [' a < "b" & c ', [], '<div>a &lt; "b" &amp; c </div>'],
  ['a', [undefined], '<div> <div> a </div> </div>'],
  [
    '',
    ['x" onerror="y'],
    '<div> <div>  </div> <div><img style="margin: 5px 0; height: 200px;" src="x&quot; onerror=&quot;y" /></div></div>',
  ],
])('the reply "%s" with %j', (text, addresses, html) => {
  expect(buildReplyHtml(text, addresses)).toBe(html);
});
