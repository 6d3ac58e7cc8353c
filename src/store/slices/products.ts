import { classicSlice } from '../slice';

export const products = classicSlice({}, () => {});
