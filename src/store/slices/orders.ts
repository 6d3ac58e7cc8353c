import { classicSlice } from '../slice';

export const orders = classicSlice({}, () => {});
