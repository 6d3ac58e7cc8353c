/*
 * Shows a leader their leave, and lets them mark, move and delete days of it. The routes take the
 * days out of the body and hand them to the trade steps, which hold the rules and change the
 * ledger; the reply then carries just a toast in the leader's language. Reading goes the other
 * way: `leaveRecord` gathers days, balances and closed days from the ledger into the record that
 * the calendar needs. `leaveParameters` draws on the same days for the pop-up at the start of the
 * app.
 */
import type { BootParams } from '../../src/api/records/boot';
import type { LeaveType, VacationDetails, VacationLabels } from '../../src/api/records/vacation';
import type {
  addVacations,
  deleteVacation,
  getVacationInfo,
  updateVacation,
} from '../../src/api/vacation';
import { type Day, dayFromToday } from '../neighbourhood/days';
import { type Reader, readerOf } from '../neighbourhood/reader';
import { type ApiRoute, get, post } from '../operation';
import { LEAVE_RULES_PAGE } from '../pages/fixedPages';
import type { Call } from '../router';
import {
  ALLOWANCE,
  cancelledLeaveOf,
  closedDays,
  leaveDaysOf,
  leaveLeftOf,
  openSpan,
} from '../trade/leave';
import {
  CLOSED,
  deleteLeave,
  markLeave,
  moveLeave,
  NONE_LEFT,
  TOO_EARLY,
} from '../trade/steps/leave';
import { textsOf } from './input';

const PATH = '/leader/pl-vacation-v2';

/**
 * Days are texts with the year first, so the order of the texts is the order of time. `toSorted`
 * returns a new array and leaves the one it was given as it was.
 */
const inTheirOrder = <Row extends { day: Day }>(rows: Row[]) =>
  rows.toSorted((one, other) => one.day.localeCompare(other.day));

/**
 * Today counts as ahead, so a leave of today stands among the upcoming ones and not yet among the
 * past.
 */
const isAhead = ({ day }: { day: Day }) => day >= dayFromToday(0);

/**
 * The warnings for a used-up balance, a day too early and a closed day are the constants of the
 * leave steps, so their wording is kept in one place.
 */
const labelsFor = ({ say }: Reader): VacationLabels => ({
  total_month_limit: say(
    `तीन महीने में ${ALLOWANCE.PAID} पेड और ${ALLOWANCE.UNPAID} अनपेड छुट्टी मिलती हैं`,
    `You get ${ALLOWANCE.PAID} paid days and ${ALLOWANCE.UNPAID} unpaid in three months`,
  ),
  limit_exceed: say(...NONE_LEFT),
  delete_edit_text: say('बदलने या डिलीट करने के लिए तारीख़ दबाएं', 'Tap a day to change or delete it'),
  select_date: say('छुट्टी की तारीख़ चुनें', 'Choose the days of your leave'),
  selecting_cancelled_date: say(
    'इस दिन की छुट्टी कैंसिल हो चुकी है',
    'Your leave on this day was cancelled',
  ),
  selecting_before_first_date: say(...TOO_EARLY),
  selecting_no_leave_date: say(...CLOSED),
});

function leaveRecord(call: Call): VacationDetails {
  const { ledger } = call;
  const reader = readerOf(call);
  const { say, leader } = reader;
  // `first` decides both which leave is editable and where the calendar opens, so the two agree.
  const { first, last } = openSpan();
  const days = inTheirOrder(leaveDaysOf(ledger, leader.phone));
  // Sorts out the days before today by type; they keep the order of `days`, earliest first.
  const past = (type: LeaveType) =>
    days
      .filter((one) => one.type === type && !isAhead(one))
      .map(({ day }) => ({ vacation_date: day }));

  // A leave between today and `first` is listed as upcoming but not editable. Cancelled days are
  // listed apart with their reason, and drop out of that list once they have passed.
  return {
    leader_id: leader.record.id,
    vacation_title: say('आपकी छुट्टियां', 'Your vacations'),
    paid_leaves: {
      value: leaveLeftOf(ledger, leader.phone, 'PAID'),
      hint: say(
        'इन दिनों के ऑर्डर का कमीशन आपको मिलेगा।',
        'You keep the commission on these days’ orders.',
      ),
    },
    unpaid_leaves: {
      value: leaveLeftOf(ledger, leader.phone, 'UNPAID'),
      hint: say(
        'इन दिनों के ऑर्डर का कमीशन नहीं मिलेगा।',
        'You get no commission on these days’ orders.',
      ),
    },
    labels: labelsFor(reader),
    upcoming_leaves: days
      .filter(isAhead)
      .map(({ day, type }) => ({ vacation_date: day, type, editable: day >= first })),
    upcoming_cancelled_leaves: cancelledLeaveOf(ledger, leader.phone)
      .filter(isAhead)
      .map(({ day, why }) => ({ vacation_date: day, deleted_reason: say(...why) })),
    past_paid_leaves: past('PAID'),
    past_unpaid_leaves: past('UNPAID'),
    no_leave_dates: ledger
      .open(closedDays)
      .map(({ day, why }) => ({ leave_date: day, name: say(...why) })),
    terms_and_conditions: {
      cms_id: LEAVE_RULES_PAGE,
      detailed: { label: say('छुट्टी के नियम देखें', 'See the rules for leave') },
    },
    can_apply_from: first,
    can_apply_until: last,
  };
}

/** On a day of leave, the pop-up for Home: with the next leave that can still be moved. */
export function leaveParameters(
  call: Call,
): Pick<BootParams, 'showVacationModal' | 'vacationDetails'> {
  const { say, leader } = readerOf(call);
  const days = inTheirOrder(leaveDaysOf(call.ledger, leader.phone));
  // On other days the result is an empty object, so neither field is set.
  if (!days.some(({ day }) => day === dayFromToday(0))) return {};

  // The days are sorted, so the first match is the nearest leave that can still be moved; one that
  // comes sooner than the open span is passed over. Without a match `UPCOMING` is undefined.
  const next = days.find(({ day }) => day >= openSpan().first);
  // Noon without a zone is read as local time. A bare date would be read as midnight UTC, which is
  // still the day before in zones west of Greenwich.
  const named = (day: Day, locale: string) =>
    new Date(`${day}T12:00:00`).toLocaleDateString(locale, { day: 'numeric', month: 'long' });
  const okay = { text: say('ठीक है', 'Okay') };
  return {
    showVacationModal: true,
    vacationDetails: {
      TODAY: { title: say('आज आप छुट्टी पर हैं!', 'You are on vacation today!'), buttons: [okay] },
      UPCOMING: next && {
        title: say(
          `अगली छुट्टी: ${named(next.day, 'hi-IN')}`,
          `Your next leave: ${named(next.day, 'en-IN')}`,
        ),
        description: say(
          'उस दिन आपके ऑर्डर पेलोरिन पहुँचाएगा।',
          'Pelorin will deliver your orders on that day.',
        ),
        buttons: [{ text: say('दिन बदलें', 'Change day') }, okay],
        vacation_date: next.day,
        vacation_type: next.type,
      },
    },
  };
}

export const leaveRoutes: ApiRoute[] = [
  get<typeof getVacationInfo>(`${PATH}/get-vacation-info`).answer(leaveRecord),
  post<typeof addVacations>(`${PATH}/add-vacation`).answer((call) => {
    const { say, leader } = readerOf(call);
    // Entries that are neither text nor number are dropped by `textsOf`, and a body without a list
    // gives an empty one; what that means is left to `markLeave`.
    markLeave(call.ledger, leader.phone, textsOf(call.body.vacation_dates));
    return { toastMessage: say('छुट्टी लग गई', 'Your leave is marked') };
  }),
  post<typeof updateVacation>(`${PATH}/update-vacation`).answer((call) => {
    const { say, leader } = readerOf(call);
    // One day moves per request: the first of each list counts and further ones are ignored.
    const [from = ''] = textsOf(call.body.remove_vacation_dates);
    const [to = ''] = textsOf(call.body.add_vacation_dates);
    moveLeave(call.ledger, leader.phone, from, to);
    return { toastMessage: say('छुट्टी का दिन बदल गया', 'Your leave is moved') };
  }),
  post<typeof deleteVacation>(`${PATH}/delete-vacation`).answer((call) => {
    const { say, leader } = readerOf(call);
    deleteLeave(call.ledger, leader.phone, textsOf(call.body.vacation_dates));
    return { toastMessage: say('छुट्टी डिलीट हो गई', 'Your leave is deleted') };
  }),
];
