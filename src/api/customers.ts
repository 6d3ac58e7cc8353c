import { del, get, post } from './client';
import { path } from './paths';
import type { Contact } from './records/contact';
import type { Id, Notice, OpenRecord, Page } from './reply';

/** A new customer's `user_id` is the phone number. */
export type NewCustomer = { priority?: number; user_id?: Id; name?: string; phone_number?: string };

export type CustomerProfile = OpenRecord & {
  profileDetails?: OpenRecord & {
    last_login?: string | null;
    last_order_date?: string | null;
    total_commission?: number | string;
    order_count?: number | string;
    total_sale?: number | string;
    address?: unknown;
  };
};

export type Cohort = OpenRecord & {
  title?: string;
  sub_title?: string;
  num_cx?: number | string;
  sales?: number | string;
  image?: string;
  bg_colors?: string[];
};

/** People near the leader whom the company offers as customers. */
export type CustomerRequestPage = {
  data?: { key: string; section?: unknown; data?: OpenRecord[] }[];
  meta?: OpenRecord;
  lastKey?: OpenRecord;
};

export const createTlUser = ({ userCreds = {} }: { userCreds?: NewCustomer } = {}) =>
  post<Contact>('leader/create-tl-user', userCreds);

export const getAllTeamLeaderUsers = () => get<Contact[]>('leader/all-customers');

export const getAllLeaderCustomers = ({
  cohortId,
  limit,
  offset,
  query,
}: Page & { cohortId?: Id; query?: string }) =>
  get<{ data?: Contact[]; count?: number }>('leader/customers', {
    cohort_id: cohortId,
    limit,
    offset,
    search_term: query,
  });

export const getTlUser = (userId: Id) => get<CustomerProfile>(path`leader/users-new/${userId}`);

export const deletePlUser = (userId: Id, reason?: string) =>
  del(path`leader/delete-pl-user/${userId}`, { reason });

export const getAllCohorts = () => get<Cohort[]>('/leader/customer-cohorts-list');

export const getCohortById = (cohortId: Id) =>
  get<Cohort>(path`/leader/customer-cohorts/${cohortId}`);

export const getPzoCx = (lastKey: OpenRecord = {}) =>
  post<CustomerRequestPage>('/leader/get-pzocx-near-pl-v3', { lastKey });

export const getPzoCxSummary = () => get<OpenRecord>('/leader/pzocx-summary');

export const acceptPzoCx = (user_id: Id, user_name?: string) =>
  post<Notice>('/leader/pl-jodo', { user_id, user_name });

export const rejectPzoCx = (user_id: Id, reject_reason: string) =>
  post<Notice>('/leader/nahi-jodo', { user_id, reject_reason });
