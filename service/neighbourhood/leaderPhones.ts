/** The numbers to sign in with, by where their leader stands on the first day. */
export const leaderPhones = {
  approved: '9000000000',
  newcomer: '9000000001',
  withoutLocation: '9000000002',
  notServiceable: '9000000003',
  inQuestionnaire: '9000000004',
  inEarlyJourney: '9000000005',
  feePending: '9000000006',
  feePaid: '9000000007',
  feeWaived: '9000000008',
  feeRefunded: '9000000009',
  suspended: '9000000010',
  discarded: '9000000011',
  deactivated: '9000000012',
  alreadyCustomer: '9000000013',
  verifiedByCall: '9000000014',
  busy: '9000000015',
} as const;
