import { classicSlice } from '../slice';

export const nudge = classicSlice({}, () => {});
