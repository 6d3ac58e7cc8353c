import { classicSlice } from '../slice';

export const shopPerformance = classicSlice({}, () => {});
