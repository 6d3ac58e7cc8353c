import type { RootState } from '@/store/rootReducer';
import { selectUser } from '@/store/slices/auth';

export const selectFirstName = (state: RootState) =>
  selectUser(state).name?.trim().split(' ')[0] ?? '';
