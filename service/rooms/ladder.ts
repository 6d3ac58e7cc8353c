import type { getLGL } from '../../src/api/contests';
import { journeyOf } from '../ladder/journey';
import { sayTo } from '../neighbourhood/language';
import { signedInLeader } from '../neighbourhood/sessions';
import { get, type ApiRoute } from '../operation';

export const ladderRoutes: ApiRoute[] = [
  get<typeof getLGL>('/leader/lgl/my-journey').answer((call) => {
    const { origin, ledger } = call;
    const leader = signedInLeader(call);
    return journeyOf({ leader, say: sayTo(leader.record), origin, ledger });
  }),
];
