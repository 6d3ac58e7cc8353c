/*
 * Checks how a record's overall status and the states of its items decide which sections are
 * locked, ticked or open, which values survive, and whether a submit is taken.
 */
import type { KycStatus } from '@/api/kyc';

import { kycRecordOf, standingOf, takesSubmit, valuesOf } from './papers';

const NAMES = [
  'user_photo',
  'aadhar_number',
  'aadhar_front',
  'aadhar_back',
  'pan_number',
  'pan_image',
  'is_address_same_as_aadhar',
  'address_document',
];

/**
 * Items are VERIFIED unless states says otherwise. Only user_photo carries kyc_status, since
 * kycRecordOf reads it there, and the "no" makes the address depend on its proof.
 */
const recordWith = (kyc_status: KycStatus, states: Record<string, string> = {}) =>
  kycRecordOf(
    NAMES.map((name) => ({
      kyc_item_name: name,
      kyc_item_value: name.startsWith('is_') ? 'no' : name,
      kyc_item_status: states[name] ?? 'VERIFIED',
      kyc_item_rejection_comment: `On ${name}`,
      ...(name === 'user_photo' && { kyc_status }),
    })),
  );

// In the last row the blank states are neither rejected nor verified, so pan and address stay
// locked without a tick.
test.each<[KycStatus, Record<string, string>, string, boolean]>([
  ['PROCESSING', {}, 'locked locked locked locked', false],
  ['VERIFIED', {}, 'locked locked locked locked', false],
  ['REJECTED', { pan_image: 'REJECTED' }, 'open open open open', true],
  ['PARTIALLY_VERIFIED', { aadhar_back: 'REJECTED' }, 'ticked open ticked ticked', true],
  [
    'PARTIALLY_VERIFIED',
    { pan_image: '', address_document: '' },
    'ticked ticked locked locked',
    false,
  ],
])('%s with %j leaves the sections %s', (status, states, sections, hasSubmit) => {
  const record = recordWith(status, states);
  const looks = (['photo', 'aadhar', 'pan', 'address'] as const)
    .map((section) => standingOf(record, section))
    .map(({ isLocked, isVerified }) => (isVerified ? 'ticked' : isLocked ? 'locked' : 'open'));
  expect([looks.join(' '), takesSubmit(record)]).toEqual([sections, hasSubmit]);
});

test('a section with a rejected item is empty, under the comment of its first item', () => {
  // The rejection opens the section, so valuesOf leaves out the service's values, and nothing was
  // entered to replace them.
  const record = recordWith('PARTIALLY_VERIFIED', { aadhar_back: 'REJECTED' });
  expect(standingOf(record, 'aadhar').comment).toBe('On aadhar_number');
  expect(Object.keys(valuesOf(record, {})).filter((name) => name.startsWith('aadhar'))).toEqual([]);
});

test('items without the leader’s photo have no status, and take no submit', () => {
  // The REJECTED here sits on pan_number and is ignored.
  expect(takesSubmit(kycRecordOf([{ kyc_item_name: 'pan_number', kyc_status: 'REJECTED' }]))).toBe(
    false,
  );
});
