/** The payload of the address step's events. */
export const SIGNUP_FLOW = { flow: 'signup flow' };
