/*
 * Turns a member id into the author that the wall shows. Two sources share one range of ids: the
 * fixed neighbours below, and the leaders held in the ledger. The neighbours are searched first,
 * and each kind has its own conversion to the same shape.
 */
import { ROLE_LABELS, roleLabelOf, type WallAuthor } from '../../src/api/records/wall';
import type { Ledger } from '../ledger';
import { portraitAddress } from '../media/addresses';
import { allLeaders, type Leader } from '../neighbourhood/leaders';

/**
 * Without a role, a neighbour is titled as a LEADER.
 */
type Neighbour = { id: number; name: string; city: string; role?: keyof typeof ROLE_LABELS };

/** The members nobody can sign in as. Every leader is a member too, under her `user_id`. */
export const NEIGHBOURS = {
  office: { id: 101, name: 'Pelorin Parivaar', city: 'Gurugram', role: 'MANAGER' },
  meena: { id: 102, name: 'Meena Yadav', city: 'Rewari', role: 'DIRECTOR' },
  savita: { id: 103, name: 'सविता देवी', city: 'Sonipat' },
  rajesh: { id: 104, name: 'Rajesh Kumar', city: 'Faridabad', role: 'MANAGER' },
  lakshmi: { id: 105, name: 'Lakshmi Narayani Raghuvanshi', city: 'Bahadurgarh' },
  imran: { id: 106, name: 'Imran Qureshi', city: 'Nuh' },
  babita: { id: 107, name: 'बबीता रानी', city: 'Rohtak', role: 'MEMBER' },
  suresh: { id: 108, name: 'Suresh Jangra', city: 'Jhajjar' },
  komal: { id: 109, name: 'Komal Tanwar', city: 'Palwal' },
  nirmala: { id: 110, name: 'Nirmala Saini', city: 'Gurugram', role: 'DIRECTOR' },
  shabnam: { id: 111, name: 'Shabnam Bano', city: 'Sohna' },
  ashok: { id: 112, name: 'Ashok Malik', city: 'Panipat', role: 'MEMBER' },
  jyoti: { id: 113, name: 'Jyoti Dahiya', city: 'Sonipat' },
  usha: { id: 114, name: 'Usha Rawat', city: 'Manesar' },
} satisfies Record<string, Neighbour>;

/**
 * Decides nothing but the hair in the drawn portrait.
 */
const MEN = [NEIGHBOURS.rajesh, NEIGHBOURS.imran, NEIGHBOURS.suresh, NEIGHBOURS.ashok];
/**
 * These two get an empty image, so that screens also meet a member who has no picture.
 */
const WITHOUT_PICTURE = [NEIGHBOURS.babita, NEIGHBOURS.ashok];

/**
 * Posts, likes and follows hold this number, so ids have to be compared through it and not by the
 * raw user_id.
 */
export const memberIdOf = ({ record }: Leader) => Number(record.user_id);

function neighbourAsMember(neighbour: Neighbour, origin: string): WallAuthor {
  const { id, name, city, role = 'LEADER' } = neighbour;
  // The search is by identity: it finds the very objects of NEIGHBOURS, and a copy with the same
  // fields would count as absent.
  const isAmong = (some: Neighbour[]) => some.includes(neighbour);
  const image = portraitAddress(origin, { look: id, hair: isAmong(MEN) ? 'short' : 'long' });
  return { id, name, city, title: ROLE_LABELS[role], image: isAmong(WITHOUT_PICTURE) ? '' : image };
}

function leaderAsMember({ record }: Leader): WallAuthor {
  const { user_id: id, name, city, user_image, position } = record;
  return { id, name, city, title: roleLabelOf(position), image: user_image ?? '' };
}

/** A member as the wall shows her today; nothing for an id that is nobody's. */
export function memberOf(ledger: Ledger, origin: string, id: number) {
  // A leader whose user_id equalled a neighbour's id, such as 101, would be shown as that
  // neighbour.
  const neighbour = Object.values(NEIGHBOURS).find((one) => one.id === id);
  if (neighbour) return neighbourAsMember(neighbour, origin);
  // The record is read at each call, so a changed name or picture also shows on her older posts.
  const leader = allLeaders(ledger).find((one) => memberIdOf(one) === id);
  return leader && leaderAsMember(leader);
}
