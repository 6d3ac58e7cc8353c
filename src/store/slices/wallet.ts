import { classicSlice } from '../slice';

export const wallet = classicSlice({}, () => {});
