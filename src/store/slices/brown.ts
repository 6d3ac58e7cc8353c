import { entitySlice } from '../slice';

export const brown = entitySlice({}, () => {});
