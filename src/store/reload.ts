export type Reload = { replace?: boolean; isPulled?: boolean };

/** A reload that nobody pulled for runs without a spinner. */
export const showsSpinner = ({ replace, isPulled }: Reload) => !replace || Boolean(isPulled);
