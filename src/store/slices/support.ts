import { classicSlice } from '../slice';

export const support = classicSlice({}, () => {});
