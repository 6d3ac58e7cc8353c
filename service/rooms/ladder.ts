import { journeyOf } from '../ladder/journey';
import { sayTo } from '../neighbourhood/language';
import { signedInLeader } from '../neighbourhood/sessions';
import { get, type Route } from '../router';

export const ladderRoutes: Route[] = [
  get('/leader/lgl/my-journey', (call) => {
    const { origin, ledger } = call;
    const leader = signedInLeader(call);
    return journeyOf({ leader, say: sayTo(leader.record), origin, ledger });
  }),
];
