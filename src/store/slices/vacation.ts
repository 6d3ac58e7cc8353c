import { entitySlice } from '../slice';

export const vacation = entitySlice({}, () => {});
