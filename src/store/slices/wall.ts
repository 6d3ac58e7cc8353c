import { classicSlice } from '../slice';

export const wall = classicSlice({}, () => {});
