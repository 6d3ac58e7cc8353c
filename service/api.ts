import { setTimeout as pause } from 'node:timers/promises';

import { oddOrUsual } from './oddReplies';
import { apiRoutes } from './rooms';
import { Answer, answerFrom, type Call } from './router';

/** Answers one call of the REST API and notes it for the phone page. */
export async function answerApi(method: string, path: string, call: Omit<Call<unknown>, 'params'>) {
  const { phone, query, headers, body } = call;
  const logged = phone.requests.add({ method, path, query, headers, body });
  const planned = phone.takePlannedAnswer(method, path);

  // A plan with only a delay lets the call go through, like a reply that is slow on its way back.
  const usual =
    planned && (planned.status !== undefined || planned.body !== undefined)
      ? new Answer(planned.status ?? 200, planned.body === undefined ? {} : planned.body)
      : ((await answerFrom(apiRoutes, method, path, call)) ??
        new Answer(501, { message: `The local service doesn't know ${method} ${path}.` }));

  const answer = oddOrUsual(phone, method, path, usual);
  if (planned?.delayMs) await pause(planned.delayMs, undefined, { ref: false });
  logged.status = answer.status;
  return answer;
}
