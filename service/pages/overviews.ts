import type { Entry } from './entry';

/** Cards that only mark their place on a page: each fetches what it shows. */
export const overviewEntries: Entry[] = [
  { id: 10, home: 22, showcase: true, content: () => ({ type: 'RRD_OVERVIEW' }) },
  { id: 11, home: 24, showcase: true, content: () => ({ type: 'PL_TASKS_BANNER' }) },
  { id: 12, home: 26, showcase: true, content: () => ({ type: 'PZOCXCARD' }) },
];
