import { classicSlice } from '../slice';

export const selectedProduct = classicSlice({}, () => {});
