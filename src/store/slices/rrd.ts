import { classicSlice } from '../slice';

export const rrd = classicSlice({}, () => {});
