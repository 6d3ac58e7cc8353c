/** Near enough that Home, merely opened, loads no second page on the leader's prepaid line. */
export const SCREENS_AHEAD = 2;
