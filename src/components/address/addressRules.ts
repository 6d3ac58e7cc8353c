/*
 * Holds the rules of the address fields and checks values against them. faultsOf lists what is
 * wrong with one value; validateAddress runs it over the fields that have a rule and marks those
 * with a fault. normaliseAddressLine stands apart: the checks do not call it, so they judge the
 * text as it was given.
 */
import { lengthValidator, numberValidator } from '@/behaviour/validators';
import type { TextPath } from '@/i18n';

/**
 * The order counts: validateAddress walks it, so the keys of errorObj follow it. The types below
 * are derived from this list.
 */
const ADDRESS_FIELDS = ['address1', 'address2', 'landmark', 'pincode', 'city'] as const;

export type AddressField = (typeof ADDRESS_FIELDS)[number];
export type AddressValues = Record<AddressField, string>;
export type AddressErrors = Partial<Record<AddressField, boolean>>;

export type FieldRule = {
  isRequired?: boolean;
  min?: number;
  max?: number;
  isNumber?: boolean;
  /** A path, so that the text is looked up in the language of the moment. */
  msg?: TextPath;
};

export const SHORTEST_LINE = 7;

const line: FieldRule = {
  min: SHORTEST_LINE,
  max: 100,
  msg: 'screens/Auth/TLAddress/elaborateAdd',
};

/**
 * An empty rule is not the same as none: a landmark is still checked for barred signs and for
 * being digits alone.
 */
export const validationJSON: Record<AddressField, FieldRule> = {
  pincode: { min: 6, max: 6, isNumber: true },
  address1: { ...line, isRequired: true },
  address2: line,
  landmark: {},
  city: { isRequired: true },
};

const SPECIAL = /[!"#$%&'()*+:;<=>?@[\]^_`{|}~¢£¥©®°¶×÷π•€™∆√✓]/;
/**
 * These may stand in an address line but not in a pincode: "D-2" passes in address1, "1220.1"
 * fails as a pincode.
 */
const SEPARATOR = /[ ,\-./\\]/;

/** True when the value breaks its field's character rule. A city's rule is only its length. */
export function checkSpecialCharacters(value?: string | null, field?: AddressField) {
  if (!value) return false;
  const text = value.trim();
  // "Mu" has two characters and fails, "Goa" passes. An empty city has already left above with
  // false, and is caught by isRequired.
  if (field === 'city') return text.length <= 2;
  return SPECIAL.test(text) || (field === 'pincode' && SEPARATOR.test(text));
}

export type FieldFault = 'character' | 'digitsOnly' | 'missing' | 'number' | 'length';

/** Everything that is wrong with one value, in the order of `FieldFault`. */
export function faultsOf(field: AddressField, value: string, rule = validationJSON[field]) {
  const { isRequired, isNumber, min, max } = rule;
  const hasBounds = min !== undefined && max !== undefined;
  const faults: FieldFault[] = [];

  if (checkSpecialCharacters(value, field)) faults.push('character');
  // Digits are what a pincode must hold, so it is exempt. "123" as address1 gets this fault and,
  // being shorter than 7, the length fault too.
  if (field !== 'pincode' && numberValidator(value.trim())) faults.push('digitsOnly');
  if (isRequired && !value.trim()) faults.push('missing');
  if (isNumber && !numberValidator(value, min, max)) faults.push('number');
  if (!isNumber && hasBounds && !lengthValidator(value, min, max)) faults.push('length');
  return faults;
}

/** A field without a rule is not checked. */
export function validateAddress(
  rules: Partial<typeof validationJSON>,
  { address1 = '', address2 = '', landmark = '', pincode = '', city }: Partial<AddressValues>,
) {
  // A missing city stays undefined here while the other fields become empty text; the check below
  // reads it as empty.
  const allValues = { address1, address2, landmark, pincode, city };
  const errorObj: AddressErrors = {};
  for (const field of ADDRESS_FIELDS) {
    const rule = rules[field];
    if (rule && faultsOf(field, allValues[field] ?? '', rule).length > 0) errorObj[field] = true;
  }
  return { isValid: Object.keys(errorObj).length === 0, errorObj, allValues };
}

/**
 * Trimming comes before the commas, so that a comma followed by blanks still counts as the last
 * sign. Only one goes from each end: ",,a" becomes ",a".
 */
export const normaliseAddressLine = (text: string) =>
  text.replace(/\s+/g, ' ').trim().replace(/^,|,$/g, '');
