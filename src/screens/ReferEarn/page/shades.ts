import { colors } from '@/theme/colors';

const BLACK = { color: colors.black };
const CLEAR = { color: colors.black, opacity: 0 };

export const TO_BLACK = [CLEAR, BLACK];
export const FROM_BLACK = [BLACK, CLEAR];

/** Keeps white words readable while there is no picture behind them. */
export const GROUND = colors.profileNavy;
