import { classicSlice } from '../slice';

export const leader = classicSlice({}, () => {});
