import type { KycItem, KycStatus } from '../../src/api/kyc';
import { defineBook, type Ledger } from '../ledger';

type Verdict = 'VERIFIED' | 'REJECTED';

type Item = { name: string; value: string; verdict?: Verdict; comment?: string };

export type Papers = {
  /** The names of the photos that this leader has uploaded. */
  files: string[];
  /** What was handed in last. */
  items: Item[];
  comment?: string;
};

/** Without `item` it holds for all that are not yet judged, and its comment for the whole. */
export type Review = { item?: string; verdict: Verdict; comment?: string };

/** The sections of the form. The app shows the comment of each one's first item only. */
export const SECTIONS = [
  ['user_photo'],
  ['aadhar_number', 'aadhar_front', 'aadhar_back'],
  ['pan_number', 'pan_image'],
  ['is_address_same_as_aadhar', 'address_document'],
];

/** By phone number. */
export const papers = defineBook<Record<string, Papers>>('papers', () => ({}));

export function papersOf(ledger: Ledger, phone: string): Papers {
  const all = ledger.open(papers);
  all[phone] ??= { files: [], items: [] };
  return all[phone];
}

export function statusOf({ items }: Papers): KycStatus {
  const verdicts = new Set(items.map(({ verdict }) => verdict));
  if (verdicts.has(undefined)) return 'PROCESSING';
  return verdicts.size > 1 ? 'PARTIALLY_VERIFIED' : (items[0]?.verdict ?? 'NONE');
}

function rejectionCommentOf({ items }: Papers, { name }: Item) {
  const spokenFor = SECTIONS.find(([lead]) => lead === name) ?? [name];
  const rejected = items.filter(
    (one) => spokenFor.includes(one.name) && one.verdict === 'REJECTED',
  );
  return rejected.flatMap(({ comment }) => comment || []).join('\n') || null;
}

export const kycItemsOf = (held: Papers): KycItem[] =>
  held.items.map((item) => ({
    kyc_item_name: item.name,
    kyc_item_value: item.value,
    kyc_item_status: item.verdict ?? 'PROCESSING',
    kyc_item_rejection_comment: rejectionCommentOf(held, item),
    kyc_status: statusOf(held),
    kyc_comment: held.comment || null,
  }));

/** A verified item that comes again unchanged stays verified. */
export function handIn(held: Papers, items: Item[]) {
  const isVerified = ({ name, value }: Item) =>
    held.items.some(
      (old) => old.name === name && old.value === value && old.verdict === 'VERIFIED',
    );
  held.items = items.map((item) => (isVerified(item) ? { ...item, verdict: 'VERIFIED' } : item));
  delete held.comment;
}

export function review(held: Papers, { item, verdict, comment }: Review) {
  for (const one of held.items) {
    if (one.name === item) Object.assign(one, { verdict, comment });
    else if (!item) one.verdict ??= verdict;
  }
  if (!item) held.comment = comment;
}
