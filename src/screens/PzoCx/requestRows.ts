import type { PzoCxRequest, PzoCxRequestPage, PzoCxSection } from '@/api/records/customerRequest';
import { recordsIn } from '@/api/reply';

export type RequestRow =
  | { kind: 'heading'; section: PzoCxSection }
  | { kind: 'request'; section: PzoCxSection; request: PzoCxRequest };

const MERGED_KEYS = ['allRequests', 'newRequests', 'rejectedRequests'];

function withPage(shown: PzoCxSection[], page: PzoCxRequestPage) {
  const brought = (key: unknown) => recordsIn(page.data).find((section) => section.key === key);
  const grown = shown.map((section) => {
    const more = MERGED_KEYS.includes(section.key ?? '') ? brought(section.key)?.data : [];
    return { ...section, data: [...recordsIn(section.data), ...recordsIn(more)] };
  });
  const missing = MERGED_KEYS.filter((key) => !shown.some((section) => section.key === key));
  return [...grown, ...missing.flatMap((key) => brought(key) ?? [])];
}

/** All pages as one list: each section once, under its heading unless it is the only one. */
export function requestRows([first, ...later]: readonly PzoCxRequestPage[]): RequestRow[] {
  const sections = later.reduce(withPage, recordsIn(first?.data));
  return sections.flatMap((section) => {
    const rows = recordsIn(section.data).map((request): RequestRow => ({
      kind: 'request',
      section,
      request,
    }));
    return rows.length > 0 && sections.length > 1 ? [{ kind: 'heading', section }, ...rows] : rows;
  });
}
