import { classicSlice } from '../slice';

export const returnOrders = classicSlice({}, () => {});
