/*
 * Offers nearby people to two of the leaders as possible customers. Two short tables hold what
 * differs between the offers, and offered derives the rest from each row's place in its table. The
 * result fills one ledger book, which customerRequestsOf reads for a single leader, passing over
 * waiting offers whose time is up.
 */
import { defineBook, type Ledger } from '../ledger';
import { daysAgo, now } from './days';
import { leaderPhones } from './leaderPhones';
import { type Place, places, type Point } from './town';

/** Somebody near a shop whom the company offers to its leader as a customer. */
export type CustomerRequest = Point & {
  id: string;
  leaderPhone: string;
  name: string;
  phone: string;
  address: string;
  hasApp: boolean;
  partnersLooking: number;
  state: 'waiting' | 'accepted' | 'rejected';
  offeredAt: string;
  /** Unanswered by then, it goes to another leader. */
  endsAt: string;
  rejectReason?: string;
};

const DAYS_TO_ANSWER = 3;

/**
 * The age may be a fraction of a day, and a row without a state becomes 'waiting'.
 */
type Offer = [name: string, daysOld: number, state?: 'rejected'];

const NEAR_JACOBPURA: Offer[] = [
  ['Pooja Rawat', 0.1],
  ['विनोद शर्मा', 0.2],
  ['Farida Begum', 0.3],
  ['Harpreet Kaur Ahluwalia Sandhu', 1.1],
  ['संगीता चौहान', 1.1],
  ['Deepak Saini', 1.2],
  ['Ritu Khanna', 1.2],
  ['मीना कुमारी', 1.3],
  ['Joseph Thomas', 1.3],
  ['Nisha Verma', 1.4],
  ['अशोक तंवर', 1.4],
  ['Tarun Sethi', 1.5, 'rejected'],
  ['Uma Rani', 1.5, 'rejected'],
];

const NEAR_SECTOR_56: Offer[] = [
  ['Kavita Nair', 0.1],
  ['रमेश गुप्ता', 0.4],
  ['Salma Khan', 1.1],
  ['Vikas Yadav', 1.2],
];

/**
 * Row 7 of the first table, मीना कुमारी, gets the id near-9000027208, House 150 (31 + 7 * 17) and
 * Gali 2. Offered 1.3 days ago, she has an endsAt of daysAgo(-1.7), which is 1.7 days ahead.
 */
const offered = (offers: Offer[], place: Place, leaderPhone: string, firstPhone: number) =>
  offers.map(([name, daysOld, state], index): CustomerRequest => ({
    id: `near-${firstPhone + index}`,
    leaderPhone,
    name,
    phone: String(firstPhone + index),
    address: `House ${31 + index * 17}, Gali ${1 + (index % 6)}, ${place.name}`,
    lat: Number((place.lat + 0.001 + (index % 4) * 0.002).toFixed(4)),
    lng: Number((place.lng + (index % 3) * 0.001).toFixed(4)),
    hasApp: index % 3 !== 1,
    partnersLooking: (index + 3) % 5,
    state: state ?? 'waiting',
    offeredAt: daysAgo(daysOld),
    endsAt: daysAgo(daysOld - DAYS_TO_ANSWER),
  }));

/**
 * Ids are made from the phone numbers, so the two ranges must not meet: the first table has room
 * for 100 rows before it reaches 9000027301.
 */
const customerRequests = defineBook<CustomerRequest[]>('customerRequests', () => [
  ...offered(NEAR_JACOBPURA, places.jacobpura, leaderPhones.approved, 9000027201),
  ...offered(NEAR_SECTOR_56, places.sector56, leaderPhones.busy, 9000027301),
]);

/** Without those whose time has run out. */
export const customerRequestsOf = (ledger: Ledger, phone: string) =>
  ledger
    .open(customerRequests)
    .filter(
      ({ leaderPhone, state, endsAt }) =>
        leaderPhone === phone && (state !== 'waiting' || endsAt > now()),
    );
