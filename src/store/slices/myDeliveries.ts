import { classicSlice } from '../slice';

export const myDeliveries = classicSlice({}, () => {});
