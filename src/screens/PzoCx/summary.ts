import { getPzoCxSummary } from '@/api/customers';
import { recordOf } from '@/api/outcome';
import type { PzoCxSummary } from '@/api/records/customerRequest';
import { selectLeaderId } from '@/store/slices/auth';
import { handlePzoCxData } from '@/store/slices/configReducer';
import { store } from '@/store/store';

let latestQuestion = 0;

/** Never throws: without an answer the held summary stays. */
export async function refreshSummary() {
  const question = ++latestQuestion;
  const leaderId = selectLeaderId(store.getState());
  const summary = await getPzoCxSummary()
    .then(recordOf)
    .catch(() => undefined);
  const isWanted = question === latestQuestion && leaderId === selectLeaderId(store.getState());
  if (summary && isWanted) store.dispatch(handlePzoCxData({ summary }));
  return summary && { data: summary };
}

function countOf({ status, allRequests, newRequests, rejectedRequests }: PzoCxSummary) {
  if (status === 'PENDING_AND_NEW_REQUESTS' || status === 'PENDING_REQUESTS') return allRequests;
  if (status === 'NEW_REQUESTS') return newRequests;
  return status === 'ONLY_REJECTED_REQUESTS' ? rejectedRequests : 0;
}

/** The number that the status is about, in two digits at least. */
export const pzoCxCount = (summary: PzoCxSummary) => String(countOf(summary) ?? 0).padStart(2, '0');

export const summaryTexts = ({ metadata, status }: PzoCxSummary, layout: 'default' | 'stack') =>
  (status && metadata?.[layout]?.[status]) ?? {};
