import { classicSlice } from '../slice';

export const categories = classicSlice({}, () => {});
