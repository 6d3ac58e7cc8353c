import { get, type Manner, post } from './client';
import type { Language, LeaderUser } from './records/leader';
import type { ProfileQuestion } from './records/questions';
import type { Id, OpenRecord } from './reply';

export const getUserDetails = (fromCache = false, manner?: Manner) =>
  get<LeaderUser>('/leader/me', fromCache ? { from: 'cache' } : {}, manner);

export const getLeaderDetails = (id: Id) =>
  get<{ result?: { id?: Id; name?: string | null } }>('leader/get-leader-details', { id });

/** The leader whose customer the signed-in person already is. */
export const getMyLeader = () =>
  get<{ leader_name?: string | null; app_share_link?: string }>('/leader/find-my-leader');

export const getDropDownOptions = (manner?: Manner) =>
  get<{ supportTicket?: unknown; plDropDownOptions?: ProfileQuestion[] }>(
    '/leader/pl-profile-dropdown-option-1',
    {},
    manner,
  );

/** One field for each profile question, under the question's `name`. */
export const updateBasicInfo = (answers: OpenRecord) =>
  post('/leader/update-pl-profile-other-details', { body: answers, touches: [] });

export const updateLeaderName = (body: { name: string }) =>
  post('/leader/edit-leader-name', { body, touches: [] });

/** Without an address, the photo is removed. */
export const updateProfileImage = (user_image?: string) =>
  post('leader/update-profile-image', { body: { user_image }, touches: [] });

export const setLang = (body: { language: Language }) =>
  post('/leader/set-user-language', { body, touches: [] });

export type LanguageOption = {
  id: string;
  value: Language;
  label: string;
  icon?: string;
  is_active?: boolean;
};

export const getLang = () => get<{ languages?: LanguageOption[] }>('/leader/get-languages');

export const deactivateAccount = (body: { change_reason: string }) =>
  post('leader/deactivate-leader-state', { body, touches: [] });

export const checkReactivationReason = (manner?: Manner) =>
  get<{ data_entered?: boolean }>('/leader/check-pl-reactivation-data', {}, manner);

export const setReactivationReason = (body: { reactivation_reason: string }) =>
  post('leader/reactivate-pl-data', { body, touches: [] });

export const undiscardMe = (body: { reason: string }) =>
  post('/leader/undiscard-me', { body, touches: [] });

export const unSuspendMe = (body: { reason: string }) =>
  post('/leader/unsuspend-me', { body, touches: [] });
