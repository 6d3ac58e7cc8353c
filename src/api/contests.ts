import { get, post } from './client';
import type {
  ContestCustomerPage,
  ContestDetailsResponse,
  ContestRecord,
  ContestSearchResult,
} from './records/contest';
import type { LglData } from './records/ladder';
import type { Id, Page } from './reply';

type CustomerPage = Page & { contestId?: Id };

export const upcomingAndLive = ({ limit = 10, offset = 0 }: Page = {}) =>
  get<ContestRecord[]>('pl-contest/leader/live-and-upcoming-contests', { limit, offset });

export const pastContest = ({ limit = 10, offset = 0 }: Page = {}) =>
  get<ContestRecord[]>('pl-contest/leader/past-contests', { limit, offset });

export const contestDetails = ({ contest_id = 1 }: { contest_id?: Id } = {}) =>
  get<ContestDetailsResponse>('pl-contest/leader/contest', { contest_id });

export const myCustomers = ({ contestId, limit = 10, offset = 0 }: CustomerPage = {}) =>
  get<ContestCustomerPage>('pl-contest/leader/contest-cx', { contestId, limit, offset });

export const contestCxOrdered = ({ contestId, limit = 10, offset = 0 }: CustomerPage = {}) =>
  get<ContestCustomerPage>('pl-contest/leader/contest-cx-ordered', { contestId, limit, offset });

export const contestSearchTerm = ({
  contest_id = 1,
  searchTerm,
}: { contest_id?: Id; searchTerm?: string } = {}) =>
  get<ContestSearchResult>('pl-contest/leader/contest-cx', {
    contestId: contest_id,
    searchTerm,
  });

export const setContestResultViewed = (body: { contestId: Id }) =>
  post('pl-contest/leader/contest-result-viewed', { body, touches: [] });

/** The leader's way up the growth ladder. */
export const getLGL = () => get<LglData>('/leader/lgl/my-journey');
