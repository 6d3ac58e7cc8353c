/*
 * Builds the fields that the first leaders start with, keyed by their standing. applicant gives
 * the short form for people early in joining, shopkeeper the long form for those with a shop, and
 * an entry that differs sets its own fields after the spread, where they win. leaders.ts lays the
 * result over bare records and numbers them in the order of the keys. approved therefore has to
 * stay first: it becomes id 1, the number that referred_by holds in other entries.
 */
import type { LeaderUser } from '../../src/api/records/leader';
import { daysAgo } from './days';
import type { leaderPhones } from './leaderPhones';
import { locationFields, type Place, places } from './town';

/**
 * Questions without an answer here, such as education, stay null, because the bare record
 * underneath sets each answer field to null.
 */
const ANSWERS = {
  gender: 'female',
  age: 34,
  occupation: 'homemaker',
  join_reason: 'घर से काम करके परिवार की आमदनी बढ़ाना',
  source: 'friend',
};

/**
 * Without a place no location fields are added, so the bare record keeps its nulls and isLocated
 * is false.
 */
const applicant = (name: string, place?: Place): LeaderUser => ({
  name,
  leader_state: 'PAYMENT_PENDING',
  earlyJourney: { enableIJ: true, enableEJ: true, questionAnswered: 0 },
  ...(place && locationFields(place)),
});

/**
 * A null address1 makes address2 null as well and dates the record 2 days back instead of 240. The
 * shop takes the first word of the name, so 'Sunita Sharma' has the shop 'Sunita'. Callers
 * override leader_state for anyone who isn't approved.
 */
const shopkeeper = (name: string, place: Place, address1: string | null): LeaderUser => ({
  ...ANSWERS,
  ...locationFields(place),
  name,
  shop_name: name.split(' ')[0],
  leader_state: 'LEADER_APPROVED',
  address1,
  address2: address1 && place.name,
  whatsapp_opted_in: true,
  created_at: daysAgo(address1 ? 240 : 2),
});

/** What sets each leader of the first day apart from a bare record. */
export const firstLeaders = (): Record<keyof typeof leaderPhones, LeaderUser> => ({
  approved: {
    ...shopkeeper('Sunita Sharma', places.jacobpura, 'House 214, Gali 3'),
    landmark: 'Near Krishna Mandir',
    referral_code: 'SUNITA10',
    position: 'DIRECTOR',
    director_at: daysAgo(180),
    rating: 4.6,
    ladder_level: 1,
  },
  newcomer: {},
  withoutLocation: { ...applicant('Ramesh Yadav'), referred_by: 1 },
  notServiceable: applicant('Mohan Saini', places.hopeCircus),
  inQuestionnaire: applicant('Pooja Verma', places.arjunNagar),
  inEarlyJourney: {
    ...applicant('Kavita Rani', places.newColony),
    ...ANSWERS,
    earlyJourney: { enableIJ: false, enableEJ: true, questionAnswered: 0 },
  },
  feePending: {
    ...shopkeeper('Rekha Devi', places.shivajiNagar, null),
    leader_state: 'PAYMENT_PENDING',
  },
  feePaid: {
    ...shopkeeper('Anita Kumari', places.sector4, null),
    leader_state: 'PAYMENT_DONE',
    referred_by: 1,
  },
  feeWaived: {
    ...shopkeeper('Farida Khan', places.badshahpur, null),
    leader_state: 'ZERO_PAYMENT',
  },
  feeRefunded: {
    ...shopkeeper('Geeta Chauhan', places.laxmanVihar, 'House 61, Phase 2'),
    leader_state: 'PAYMENT_REFUNDED',
  },
  suspended: {
    ...shopkeeper('Vikram Singh', places.palamVihar, 'Shop 12, C Block Market'),
    gender: 'male',
    leader_state: 'LEADER_SUSPENDED',
    is_suspended: true,
  },
  discarded: {
    ...shopkeeper('Deepak Gupta', places.sadarBazar, 'Shop 48, Jain Gali'),
    gender: 'male',
    leader_state: 'LEADER_DISCARDED',
    discarded_at: daysAgo(12),
  },
  deactivated: {
    ...shopkeeper('Manju Bala', places.chakkarpur, 'House 9, Sheetla Gali'),
    leader_state: 'LEADER_DEACTIVATED',
  },
  alreadyCustomer: { name: 'Neha Arora' },
  verifiedByCall: {
    ...shopkeeper('Harpreet Kaur', places.sector14, 'House 530, Ground Floor'),
    verify_device_by_call: true,
    referred_by: 1,
  },
  busy: {
    ...shopkeeper('Meena Rawat', places.sector56, 'House 18, Block C'),
    referred_by: 1,
    created_at: daysAgo(20),
  },
  askedToRate: shopkeeper('Lata Joshi', places.newColony, 'House 77, Gali 2'),
  onTopLevel: { ...shopkeeper('Usha Sharma', places.sector14, 'House 312'), ladder_level: 4 },
  blacklisted: {
    ...shopkeeper('Suman Lamba', places.sector4, 'House 204'),
    ladder_blacklisted: true,
  },
  newToLeave: { ...shopkeeper('Nisha Tanwar', places.sector56, 'House 41'), position: 'DIRECTOR' },
  onLeave: { ...shopkeeper('Sarita Dahiya', places.newColony, 'House 9'), position: 'DIRECTOR' },
});
