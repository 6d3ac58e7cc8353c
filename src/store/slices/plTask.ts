import { entitySlice } from '../slice';

export const plTask = entitySlice({}, () => {});
