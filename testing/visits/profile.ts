/*
 * Opens the two profile editors, each on one fixed field.
 */
import type { Visits } from './types';

export const profileVisits: Visits = {
  EditProfile: { params: { edit_type: 'Profile Picture' } },
  PlProfile: { params: { key: 'occupation', source: 'profile' } },
};
