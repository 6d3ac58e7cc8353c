import type { AxiosRequestConfig } from 'axios';

import type { Change } from './changes';
import { ApiFailure, isNoAnswer } from './failure';
import { isServiceHost } from './hosts';
import { apiClient, failureOf } from './http';
import { addressOf, type Path, type Query } from './paths';
import { afterFailure, afterSuccess } from './policy';
import type { Answer } from './reply';
import { appHooks, getTokenZ } from './session';
import { inTurn } from './turns';

export const UPLOAD_TIME_OUT_MS = 120_000;
const ASKS_FOR_CODE = 412;

/** Just after a silent first try has ended: with a second one, she waits some twenty seconds at the most. */
const LAST_REPEAT_AFTER_MS = 11_000;

/** A broken line has six seconds to come back; a silent one gets a second try. */
function untilAnswered(): AxiosRequestConfig['axios-retry'] {
  const beganAt = Date.now();
  return {
    retries: 5,
    retryCondition: (error) =>
      isNoAnswer(failureOf(error)) && Date.now() - beganAt < LAST_REPEAT_AFTER_MS,
  };
}

/** A quiet request fails like any other, but shows no message: nobody has asked for it. */
export type Manner = { isQuiet?: boolean };

/** A call that may change something. One that only asks touches nothing: `[]`. */
type Write = Manner & {
  /** Whatever shows one of these loads again once the call has ended. */
  touches: readonly Change[];
  /** Writes about the same customer, return, order or ticket take turns: the last one that she chose stands. */
  about?: string;
  /** However often it arrives, it counts once. So it goes out again when it gets no answer. */
  countsOnce?: boolean;
};

/**
 * Whether lists should load again after this. Also without an answer, since the write may have gone
 * through, and after a refusal, since something has changed elsewhere. Not after a quiet failure: the app
 * sends that write again by itself.
 */
const isNews = (ending: object, { isQuiet }: Manner) =>
  !(ending instanceof ApiFailure) || (!isQuiet && ending.response?.status !== ASKS_FOR_CODE);

const namesItsHost = (address: string) => /^([a-z][a-z\d+.-]*:|\/\/)/i.test(address);

async function send<Body>(
  url: string,
  request: AxiosRequestConfig,
  { touches, about, countsOnce, ...manner }: Write,
): Answer<Body> {
  const token = !namesItsHost(url) || isServiceHost(url) ? await getTokenZ() : undefined;
  const headers = { ...request.headers, ...(token && { Authorization: token }) };
  const call = () =>
    apiClient
      .request({ ...request, ...(countsOnce && { 'axios-retry': untilAnswered() }), url, headers })
      .then(({ status, data }) => ({ status, data }), failureOf);
  const endWrite = touches.length > 0 ? appHooks()?.beginWrite(touches) : undefined;
  const ending = await (about ? inTurn(about, call) : call());

  if (ending instanceof ApiFailure) ending.touches = touches;
  const knowsUpTo = isNews(ending, manner) ? endWrite?.() : undefined;

  // What a former leader asked for must neither fill the next one's store nor sign them out.
  if (token && token !== (await getTokenZ())) throw new ApiFailure('formerSession');

  const say = manner.isQuiet ? undefined : appHooks()?.showMessage;
  const signOut = token ? appHooks()?.signOut : undefined;
  const reply =
    ending instanceof ApiFailure
      ? afterFailure(ending, { say, signOut })
      : afterSuccess({ ...ending, knowsUpTo }, { say });
  return reply as Awaited<Answer<Body>>;
}

export const get = async <Body = unknown>(target: Path, query?: Query, manner?: Manner) =>
  send<Body>(addressOf(target, query), { method: 'get' }, { ...manner, touches: [] });

/** The body is written down at once: what the caller changes afterwards is not sent. */
export const post = async <Body = unknown>(
  target: Path,
  { body, ...write }: Write & { body?: object },
) =>
  send<Body>(
    addressOf(target),
    {
      method: 'post',
      ...(body && { data: JSON.stringify(body), headers: { 'Content-Type': 'application/json' } }),
    },
    write,
  );

type WriteByQuery = Write & { query?: Query };

export const patch = async <Body = unknown>(target: Path, { query, ...write }: WriteByQuery) =>
  send<Body>(addressOf(target, query), { method: 'patch' }, write);

export const del = async <Body = unknown>(target: Path, { query, ...write }: WriteByQuery) =>
  send<Body>(addressOf(target, query), { method: 'delete' }, write);

/** What was uploaded is seen only once a later write names it. */
export const upload = <Body>(address: string, form: FormData) =>
  send<Body>(address, { method: 'post', data: form, timeout: UPLOAD_TIME_OUT_MS }, { touches: [] });
