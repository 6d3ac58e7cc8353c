import { del, get, type Manner, post } from './client';
import { path } from './paths';
import type { Contact } from './records/contact';
import type { CustomerCohort, TlUserPage, TlUserProfile } from './records/customer';
import type { PzoCxRequestPage, PzoCxSummary } from './records/customerRequest';
import type { Id, Notice, Page } from './reply';

/** A new customer's `user_id` is the phone number. */
export type NewCustomer = { priority?: number; user_id?: Id; name?: string; phone_number?: string };

export const createTlUser = ({ userCreds = {} }: { userCreds?: NewCustomer } = {}) =>
  post<Contact>('leader/create-tl-user', {
    body: userCreds,
    touches: ['customers'],
    about: `customer ${userCreds.user_id}`,
    countsOnce: true,
  });

export const getAllTeamLeaderUsers = () => get<Contact[]>('leader/all-customers');

export const getAllLeaderCustomers = ({
  cohortId,
  limit,
  offset,
  query,
}: Page & { cohortId?: Id; query?: string }) =>
  get<TlUserPage>('leader/customers', {
    cohort_id: cohortId,
    limit,
    offset,
    search_term: query,
  });

export const getTlUser = (userId: Id, manner?: Manner) =>
  get<TlUserProfile>(path`leader/users-new/${userId}`, {}, manner);

export const deletePlUser = (userId: Id, reason?: string) =>
  del(path`leader/delete-pl-user/${userId}`, {
    query: { reason },
    touches: ['customers'],
    about: `customer ${userId}`,
  });

export const getAllCohorts = () => get<CustomerCohort[]>('/leader/customer-cohorts-list');

export const getCohortById = (cohortId: Id) =>
  get<CustomerCohort>(path`/leader/customer-cohorts/${cohortId}`);

export const getPzoCx = (lastKey: unknown = {}) =>
  post<PzoCxRequestPage>('/leader/get-pzocx-near-pl-v3', { body: { lastKey }, touches: [] });

export const getPzoCxSummary = () => get<PzoCxSummary>('/leader/pzocx-summary');

export const acceptPzoCx = (user_id: Id, user_name?: string) =>
  post<Notice>('/leader/pl-jodo', {
    body: { user_id, user_name },
    touches: ['customers'],
    about: `customer ${user_id}`,
    countsOnce: true,
  });

export const rejectPzoCx = (user_id: Id, reject_reason: string) =>
  post<Notice>('/leader/nahi-jodo', {
    body: { user_id, reject_reason },
    touches: ['customers'],
    about: `customer ${user_id}`,
    countsOnce: true,
  });
