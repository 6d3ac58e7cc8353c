/*
 * Answers the journey request with the ladder as it stands for the leader who asks.
 */
import type { getLGL } from '../../src/api/contests';
import { journeyOf } from '../ladder/journey';
import { readerOf } from '../neighbourhood/reader';
import { type ApiRoute, get } from '../operation';

export const ladderRoutes: ApiRoute[] = [
  get<typeof getLGL>('/leader/lgl/my-journey').answer((call) => journeyOf(readerOf(call))),
];
