import { colors } from '@/theme/colors';

import { HeaderWordmark } from './HeaderWordmark';

/** The wordmark as the first screens show it: larger, and in colour. */
export const SignInLogo = () => (
  <HeaderWordmark width={114} height={30} emblemColor={colors.primary} />
);
