/*
 * Holds the customers of all leaders in one ledger book, each row tied to its leader by
 * leaderPhone. Two tables of neighbours pass through living, which numbers them and works out
 * their dates and positions, to give the book its first rows. Deleted customers stay in the book
 * with a deletion mark, so a reader has to choose between customersOf, deletedCustomersOf and the
 * unfiltered customerByPhone.
 */
import { defineBook, type Ledger } from '../ledger';
import { daysAgo, now } from './days';
import { leaderPhones } from './leaderPhones';
import { type Place, places, type Point } from './town';

export type Customer = Point & {
  id: number;
  leaderPhone: string;
  name: string;
  phone: string;
  address?: string;
  hasOrdered: boolean;
  addedAt: string;
  /** Only for those who have the customers' app. */
  openedAppAt?: string;
  isFromCompany?: boolean;
  /** The row stays, so that the number can't be added again. */
  deletion?: { at: string; reason: string };
};

// Name, phone, address, and the way from the shop in ten-thousandths of a degree north and east.
type Neighbour = [string, string, string | undefined, number, number];

/**
 * Ids follow the order of the rows, and the first errands and carts name customers by id. A row
 * put in the middle would hand those errands and carts to other people.
 */
const NEIGHBOURS: Neighbour[] = [
  ['Asha Mehta', '9000000101', 'House 221, Gali 3', 3, 2],
  ['राजेश कुमार', '9000000102', 'House 87, Gali 1', -11, 6],
  ['Neha Arora', leaderPhones.alreadyCustomer, 'Flat 2B, Shanti Niwas', 14, -9],
  ['सीमा यादव', '9000000103', 'House 305, Gali 5', 19, 12],
  ['Imran Qureshi', '9000000104', 'Shop 6, Masjid Road', -24, 17],
  ['Lakshmi Narayanan Venkatasubramanian', '9000000105', 'Flat 401, Gokul Apartments', 8, -31],
  ['बबीता सैनी', '9000000106', 'House 12, Gurudwara Road', 33, 4],
  ['Sandeep Dahiya', '9000000107', 'House 150, Gali 2', -6, -15],
  ['Priya Jain', '9000000108', 'House 44, Jain Mandir Gali', -29, 25],
  ['कमला देवी', '9000000109', 'House 198, Gali 3', 1, -5],
  ['Gurmeet Singh', '9000000110', 'House 73, Old Railway Road', 21, -38],
  ['Shabnam', '9000000111', 'House 260, Gali 4', 12, 9],
  ['Mohit Bansal', '9000000112', undefined, -9, 20],
];
const NOT_YET_ORDERED = ['9000000110', '9000000111'];

const WITHOUT_APP = ['9000000102', '9000000109', '9000000111', '9000000112'];
const FROM_COMPANY = ['9000000104', '9000000110'];
/**
 * Anyone not listed here has been known for 200 days.
 */
const DAYS_KNOWN: Record<string, number> = { '9000000110': 3, '9000000112': 9 };

/**
 * Six first names times three family names give 18 rows. Because n runs from 0 to 17, 10 + n
 * always has two digits, which keeps each phone at ten: 9000000310 to 9000000327.
 */
const SECTOR_NEIGHBOURS = ['Anil', 'Rekha', 'Suresh', 'Jyoti', 'Manoj', 'Kiran']
  .flatMap((name) => ['Goyal', 'Malik', 'Thakur'].map((family) => `${name} ${family}`))
  .map((name, n): Neighbour => [
    name,
    `90000003${10 + n}`,
    `House ${20 + n * 7}, Block C`,
    n - 9,
    n,
  ]);

/**
 * Asha Mehta, at index 0, gets the id 70001, a latitude 0.0003 above the shop's and a longitude
 * 0.0002 above it. Her app was last opened index % 4 = 0 days ago. A missing house leaves the
 * whole address undefined.
 */
const living = (neighbours: Neighbour[], place: Place, leaderPhone: string, firstId: number) =>
  neighbours.map(([name, phone, house, north, east], index): Customer => ({
    id: firstId + index,
    leaderPhone,
    name,
    phone,
    address: house && `${house}, ${place.name}`,
    lat: Number((place.lat + north / 10_000).toFixed(4)),
    lng: Number((place.lng + east / 10_000).toFixed(4)),
    hasOrdered: !NOT_YET_ORDERED.includes(phone),
    addedAt: daysAgo(DAYS_KNOWN[phone] ?? 200),
    openedAppAt: WITHOUT_APP.includes(phone) ? undefined : daysAgo(index % 4),
    isFromCompany: FROM_COMPANY.includes(phone),
  }));

export const firstCustomers = () => [
  ...living(NEIGHBOURS, places.jacobpura, leaderPhones.approved, 70001),
  ...living(SECTOR_NEIGHBOURS, places.sector56, leaderPhones.busy, 71001),
];

export const customers = defineBook<Customer[]>('customers', firstCustomers);

export const customersOf = (ledger: Ledger, leaderPhone: string) =>
  ledger
    .open(customers)
    .filter((customer) => customer.leaderPhone === leaderPhone && !customer.deletion);

export const deletedCustomersOf = (ledger: Ledger, leaderPhone: string) =>
  ledger
    .open(customers)
    .filter((customer) => customer.leaderPhone === leaderPhone && customer.deletion);

/**
 * Looks through the customers of every leader, deleted ones included, and returns the first match.
 */
export const customerByPhone = (ledger: Ledger, phone: string) =>
  ledger.open(customers).find((customer) => customer.phone === phone);

/** A number that the leader has already stays one customer, under the name given last. */
export function addCustomer(ledger: Ledger, leaderPhone: string, name: string, phone: string) {
  const known = customersOf(ledger, leaderPhone).find((customer) => customer.phone === phone);
  if (known) return Object.assign(known, { name });

  const everyone = ledger.open(customers);
  // One above the highest id in use, deleted rows included, so 71019 follows the first 71018. On
  // an empty book Math.max would give -Infinity.
  const id = Math.max(...everyone.map((customer) => customer.id)) + 1;
  const { lat, lng } = places.jacobpura;
  const customer: Customer = {
    id,
    leaderPhone,
    name,
    phone,
    lat,
    lng,
    hasOrdered: false,
    addedAt: now(),
  };
  everyone.push(customer);
  return customer;
}
