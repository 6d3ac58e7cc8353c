import type { KycItem, KycStatus } from '@/api/kyc';
import type { LeaderUser } from '@/api/records/leader';
import { recordsIn } from '@/api/reply';

export const PHOTOS = [
  'user_photo',
  'aadhar_front',
  'aadhar_back',
  'pan_image',
  'address_document',
] as const;
export const NUMBER_FORMS = { aadhar_number: /\d{12}/, pan_number: /[A-Z]{5}\d{4}[A-Z]/ };
export const SAME_ADDRESS = 'is_address_same_as_aadhar';

export type PhotoName = (typeof PHOTOS)[number];
export type NumberName = keyof typeof NUMBER_FORMS;
export type ItemName = PhotoName | NumberName | typeof SAME_ADDRESS;

/** The numbers, the photos' addresses, and "yes" or "no". */
export type Values = Partial<Record<ItemName, string>>;

/** In the order of a submit. A section's first item carries its comment. */
const SECTIONS = {
  photo: ['user_photo'],
  aadhar: ['aadhar_number', 'aadhar_front', 'aadhar_back'],
  pan: ['pan_number', 'pan_image'],
  address: [SAME_ADDRESS, 'address_document'],
} as const;

export type SectionName = keyof typeof SECTIONS;

export type KycRecord = {
  /** Unset where the items lack the leader's photo. */
  status?: KycStatus;
  comment?: string | null;
  items: Map<string, KycItem>;
};

export function kycRecordOf(list: KycItem[]): KycRecord {
  const items = new Map(recordsIn(list).map((item) => [item.kyc_item_name, item]));
  if (items.size === 0) return { status: 'NONE', items };
  const { kyc_status, kyc_comment } = items.get('user_photo') ?? {};
  return { status: kyc_status, comment: kyc_comment, items };
}

export type Standing = { isLocked: boolean; isVerified?: boolean; comment?: string | null };

export function standingOf({ status, items }: KycRecord, section: SectionName): Standing {
  if (status !== 'PARTIALLY_VERIFIED') {
    return { isLocked: status === 'PROCESSING' || status === 'VERIFIED' };
  }
  const names: readonly ItemName[] = SECTIONS[section];
  const lead = items.get(SECTIONS[section][0]);
  const stateOf = (name: ItemName) => items.get(name)?.kyc_item_status;
  if (names.some((name) => stateOf(name) === 'REJECTED')) {
    return { isLocked: false, comment: lead?.kyc_item_rejection_comment };
  }

  const addressItem = lead?.kyc_item_value === 'no' ? 'address_document' : SAME_ADDRESS;
  const decisive: readonly ItemName[] = section === 'address' ? [addressItem] : names;
  return { isLocked: true, isVerified: decisive.every((name) => stateOf(name) === 'VERIFIED') };
}

/** A locked section shows what the service holds, an open one what the leader has entered. */
export function valuesOf(record: KycRecord, entered: Values): Values {
  const held = (Object.keys(SECTIONS) as SectionName[])
    .flatMap((section) => (standingOf(record, section).isLocked ? SECTIONS[section] : []))
    .map((name) => [name, String(record.items.get(name)?.kyc_item_value ?? '')]);
  // The choice has no copy on the phone, but only a "no" asks for a proof.
  const choice = entered.address_document === undefined ? 'yes' : 'no';
  return { [SAME_ADDRESS]: choice, ...entered, ...Object.fromEntries(held) };
}

/** Of the copies on the phone, those that still wait: a photo that the service holds was handed in. */
export const notHandedIn = ({ items }: KycRecord, copies: Values): Values =>
  Object.fromEntries(
    Object.entries(copies).filter(
      ([name, value]) => name in NUMBER_FORMS || items.get(name)?.kyc_item_value !== value,
    ),
  );

export function takesSubmit({ status, items }: KycRecord) {
  if (status !== 'PARTIALLY_VERIFIED') return status === 'NONE' || status === 'REJECTED';
  return [...items.values()].some((item) => item.kyc_item_status === 'REJECTED');
}

const namesToSend = (values: Values) =>
  Object.values(SECTIONS)
    .flat()
    .filter((name) => name !== 'address_document' || values[SAME_ADDRESS] === 'no');

export const isComplete = (values: Values) =>
  Object.entries(NUMBER_FORMS).every(([name, form]) =>
    form.test(values[name as NumberName] ?? ''),
  ) && namesToSend(values).every((name) => name === SAME_ADDRESS || values[name]);

export const itemsToSend = (values: Values): KycItem[] =>
  namesToSend(values).map((name) => ({ kyc_item_name: name, kyc_item_value: values[name] }));

export function deliveryAddressOf({ address1, address2 }: LeaderUser) {
  const first = address1?.trim();
  return `${first ? `${first},` : ''}  ${address2?.trim() ?? ''}`.trim();
}
