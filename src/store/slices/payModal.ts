import { classicSlice } from '../slice';

export const payModal = classicSlice({}, () => {});
