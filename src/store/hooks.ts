/*
 * Binds the `useSelector` of react-redux to the type of the root state.
 */
import { useSelector } from 'react-redux';

import type { RootState } from './rootReducer';

export { useDispatch } from 'react-redux';

export const useAppSelector = useSelector.withTypes<RootState>();
