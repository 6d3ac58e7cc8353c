import { classicSlice } from '../slice';

export const share = classicSlice({}, () => {});
