import { classicSlice } from '../slice';

export const lgl = classicSlice({}, () => {});
