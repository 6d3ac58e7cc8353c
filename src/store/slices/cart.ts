import { classicSlice } from '../slice';

export const cart = classicSlice({}, () => {});
