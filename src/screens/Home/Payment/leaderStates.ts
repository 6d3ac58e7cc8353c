/** The states of a registration. "APPROVED" is one of them; "LEADER_APPROVED" comes after. */
export const LEADER_STATES = {
  PAYMENT_PENDING: 'PAYMENT_PENDING',
  PAYMENT_DONE: 'PAYMENT_DONE',
  ZERO_PAYMENT: 'ZERO_PAYMENT',
  APPROVED: 'APPROVED',
  PAYMENT_REFUNDED: 'PAYMENT_REFUNDED',
} as const;

export const isRegistering = (state = '') => Object.hasOwn(LEADER_STATES, state);

export const isFeeDue = (state?: string) =>
  state === LEADER_STATES.PAYMENT_PENDING || state === LEADER_STATES.PAYMENT_REFUNDED;
