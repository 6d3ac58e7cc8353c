import { classicSlice } from '../slice';

export const pcfp = classicSlice({}, () => {});
