import type { Entry } from './entry';
import { overviewEntries } from './overviews';

export const familyEntries: Entry[] = [...overviewEntries];
