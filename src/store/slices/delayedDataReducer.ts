import { classicSlice } from '../slice';

export const delayedDataReducer = classicSlice({}, () => {});
