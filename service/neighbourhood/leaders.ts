/*
 * Keeps a record for each leader under the phone number and answers questions about the leader's
 * standing. bareLeader makes the blank record, over which the book lays the fields from
 * firstLeaders; leaderByPhone makes further blank ones for unknown numbers. The checks at the end
 * take the record alone, without the ledger, and change nothing.
 */
import type { LeaderUser } from '../../src/api/records/leader';
import { defineBook, type Ledger } from '../ledger';
import { shopLinkOf } from './appLinks';
import { customerByPhone } from './customers';
import { daysAgo } from './days';
import { firstLeaders } from './firstLeaders';
import { leaderPhones } from './leaderPhones';
import { ANSWER_FIELDS } from './profileQuestions';

export type Leader = {
  phone: string;
  /** What `/leader/me` answers. */
  record: LeaderUser;
  /** The ids of the devices on which the leader has signed in. */
  devices: string[];
  /** Why a suspended, discarded or deactivated leader asks to be taken back. */
  appeal?: string;
};

/**
 * In a new record these fields are present with null, not absent.
 */
const UNKNOWN_AT_FIRST = [
  ...['name', 'user_image', 'director_at', 'discarded_at', 'rejected_at'],
  ...['address1', 'address2', 'landmark', 'pincode', 'city', 'user_city', 'state'],
  ...['lat', 'lng', 'device_location_geog', 'is_serviceable'],
  ...ANSWER_FIELDS,
];

/**
 * Id 1 gives user_id 5001 and referral code PELO1001. A phone that belongs to no customer gets
 * false for both already_a_cx flags, since undefined equals neither true nor false.
 */
function bareLeader(ledger: Ledger, id: number, phone: string): Leader {
  const customer = customerByPhone(ledger, phone);
  const record = {
    ...Object.fromEntries(UNKNOWN_AT_FIRST.map((field) => [field, null])),
    id,
    leader_id: id,
    user_id: 5000 + id,
    phone_number: phone,
    language: 'hi',
    leader_state: '',
    is_suspended: false,
    already_a_cx: customer?.hasOrdered === true,
    already_a_cx_wo_order: customer?.hasOrdered === false,
    whatsapp_opted_in: false,
    is_comment_enable: true,
    referral_code: `PELO${1000 + id}`,
    app_share_app_link: shopLinkOf(id),
    created_at: daysAgo(0),
  };
  return { phone, record, devices: [] };
}

/** By phone number. */
export const leaders = defineBook<Record<string, Leader>>('leaders', (ledger) => {
  const all: Record<string, Leader> = {};
  Object.entries(firstLeaders()).forEach(([standing, fields], index) => {
    const leader = bareLeader(
      ledger,
      index + 1,
      leaderPhones[standing as keyof typeof leaderPhones],
    );
    // user_city is laid on last, so it repeats the entry's city, or is null if there is none.
    Object.assign(leader.record, fields, { user_city: fields.city ?? null });
    all[leader.phone] = leader;
  });
  return all;
});

export const allLeaders = (ledger: Ledger) => Object.values(ledger.open(leaders));

/** The profile never asks for `join_reason`: as null it would keep Home's completion card for good. */
export const asSent = ({ join_reason, ...record }: LeaderUser): LeaderUser =>
  join_reason === null ? record : { ...record, join_reason };

/** Makes the leader if need be. */
export function leaderByPhone(ledger: Ledger, phone: string): Leader {
  const all = ledger.open(leaders);
  // Even a mere lookup adds a leader when the number is new. The id is the count of leaders plus
  // one, which stays unique only while nobody is taken out of the book.
  return (all[phone] ??= bareLeader(ledger, Object.keys(all).length + 1, phone));
}

export const isFeeDue = ({ leader_state }: LeaderUser) =>
  leader_state === 'PAYMENT_PENDING' || leader_state === 'PAYMENT_REFUNDED';

const BEFORE_OPENING = ['PAYMENT_PENDING', 'PAYMENT_DONE', 'PAYMENT_REFUNDED', 'ZERO_PAYMENT'];

/**
 * Any state outside the list counts as opened, and so does the empty state of a bare record.
 */
export const hasOpened = ({ leader_state }: LeaderUser) =>
  !BEFORE_OPENING.includes(leader_state ?? '');

/**
 * Either the flag or the state is enough.
 */
export const isSuspended = ({ is_suspended, leader_state }: LeaderUser) =>
  is_suspended === true || leader_state === 'LEADER_SUSPENDED';

/**
 * One of the two dates is enough, whatever the state says.
 */
export const isDiscarded = ({ discarded_at, rejected_at, leader_state }: LeaderUser) =>
  Boolean(discarded_at || rejected_at) || leader_state === 'LEADER_DISCARDED';

export const isDeactivated = ({ leader_state }: LeaderUser) =>
  leader_state === 'LEADER_DEACTIVATED';

/**
 * All four fields are needed, and a coordinate of exactly 0 counts as missing.
 */
export const isLocated = ({ pincode, device_location_geog, lat, lng }: LeaderUser) =>
  Boolean(pincode && device_location_geog && lat && lng);
