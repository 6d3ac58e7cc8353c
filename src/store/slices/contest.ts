import { entitySlice } from '../slice';

export const contest = entitySlice({}, () => {});
