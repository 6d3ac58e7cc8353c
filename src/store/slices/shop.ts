import { classicSlice } from '../slice';

export const shop = classicSlice({}, () => {});
