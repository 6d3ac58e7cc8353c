import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { getPzoCx } from '@/api/customers';
import { recordOf } from '@/api/outcome';
import type { PzoCxRequest, PzoCxRequestPage } from '@/api/records/customerRequest';
import { recordsIn } from '@/api/reply';
import { useLoad } from '@/behaviour/useLoad';

import { useAnswering } from '../useAnswering';

/** What became of an answer, and the page that was in hand then. */
type Passed = { wasTaken: boolean; page: PzoCxRequestPage | undefined };

export const idOf = ({ user_id }: PzoCxRequest) => String(user_id ?? '');

function stackOf(page: PzoCxRequestPage | undefined, passed: ReadonlyMap<string, Passed>) {
  const waiting = recordsIn(page?.data)
    .filter(({ key }) => key !== 'rejectedRequests')
    .flatMap(({ data }) => recordsIn(data));
  const isBack = (request: PzoCxRequest) => {
    const answer = passed.get(idOf(request));
    return answer && !answer.wasTaken && answer.page !== page;
  };
  // One that failed comes back with the next load: at the bottom, not under the leader's finger.
  return [...waiting.filter((request) => !passed.has(idOf(request))), ...waiting.filter(isBack)];
}

/** The waiting requests of the first page, the top card first. They load anew when `count` changes. */
export function useRequestStack(count: number | null | undefined) {
  const load = useLoad(async () => ({ data: recordOf(await getPzoCx()) }), [], {
    follows: ['customers'],
  });
  const [passed, setPassed] = useState<ReadonlyMap<string, Passed>>(new Map());
  const [leaving, setLeaving] = useState<PzoCxRequest>();
  const requests = stackOf(load.data, passed);

  const loadedFor = useRef(count);
  const reload = useEffectEvent(load.reload);
  useEffect(() => {
    if (loadedFor.current !== count) reload();
    loadedFor.current = count;
  }, [count]);

  const answering = useAnswering({
    screenName: 'homepage',
    acceptToastMs: 3500,
    onAnswered(userId, wasTaken) {
      setPassed((former) => new Map(former).set(String(userId), { wasTaken, page: load.data }));
      setLeaving(requests.find((request) => idOf(request) === String(userId)));
    },
  });

  const hasFailedAnswers = [...passed.values()].some(({ wasTaken }) => !wasTaken);
  return {
    load,
    requests,
    leaving,
    onLeft: () => setLeaving(undefined),
    answering,
    hasFailedAnswers,
  };
}
