/** The groups that the app reads in a fixed language, whichever the leader has chosen. */
export const IN_BOTH_LANGUAGES = ['components/RateOrderScreen'] as const;
