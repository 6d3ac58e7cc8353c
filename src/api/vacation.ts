import { get, post } from './client';
import type { VacationDetails } from './records/vacation';
import type { Notice } from './reply';

/** Each as "YYYY-MM-DD". */
type Days = string[];

export const getVacationInfo = () =>
  get<VacationDetails>('/leader/pl-vacation-v2/get-vacation-info');

export const addVacations = (body: { vacation_dates: Days }) =>
  post<Notice>('/leader/pl-vacation-v2/add-vacation', { body, touches: ['leave'] });

export const updateVacation = (body: { add_vacation_dates: Days; remove_vacation_dates: Days }) =>
  post<Notice>('/leader/pl-vacation-v2/update-vacation', { body, touches: ['leave'] });

export const deleteVacation = (body: { vacation_dates: Days }) =>
  post<Notice>('/leader/pl-vacation-v2/delete-vacation', { body, touches: ['leave'] });
