import type { getLGL } from '../../src/api/contests';
import { journeyOf } from '../ladder/journey';
import { type ApiRoute, get } from '../operation';
import { readerOf } from './pages';

export const ladderRoutes: ApiRoute[] = [
  get<typeof getLGL>('/leader/lgl/my-journey').answer((call) => journeyOf(readerOf(call))),
];
