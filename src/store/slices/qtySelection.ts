import { classicSlice } from '../slice';

export const qtySelection = classicSlice({}, () => {});
