import { classicSlice } from '../slice';

export const home = classicSlice({}, () => {});
