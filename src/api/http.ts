import axios, { type AxiosError, isAxiosError } from 'axios';
import axiosRetry from 'axios-retry';

import { appVersion, appVersionCode, baseURL, codeBundleId } from '@/platform/settings';

import { ApiFailure } from './failure';
import { timedAdapter } from './timedAdapter';

const TIME_OUT_MS = 10_000;
export const REPEATS = 3;

type HttpSettings = {
  baseURL: string;
  headers: Record<string, string>;
  mayRepeat: (failure: ApiFailure, method?: string) => boolean;
};

export function failureOf(error: unknown): ApiFailure {
  const { code, response }: Partial<AxiosError> = isAxiosError(error) ? error : {};
  if (code === 'ECONNABORTED') return new ApiFailure('timeOut');
  // A connection that breaks in the middle of a good reply leaves that reply's status behind.
  if (!response || response.status < 300) return new ApiFailure('noConnection');
  return new ApiFailure('refused', { status: response.status, data: response.data });
}

/** Plain HTTP with a time-out for each try and a growing pause before each repeat. */
export function createHttp({ baseURL, headers, mayRepeat }: HttpSettings) {
  const http = axios.create({
    baseURL,
    timeout: TIME_OUT_MS,
    adapter: timedAdapter,
    headers: { 'x-app-version': appVersion, 'x-app-version-code': appVersionCode, ...headers },
  });
  axiosRetry(http, {
    retries: REPEATS,
    retryDelay: (repeat) => 100 * 2 ** repeat,
    retryCondition: (error) => mayRepeat(failureOf(error), error.config?.method),
    shouldResetTimeout: true,
  });
  return http;
}

export const apiClient = createHttp({
  baseURL,
  headers: { 'x-app-name': 'PL', 'x-app-version-cp': codeBundleId, 'use-applinks-pl': 'true' },
  // A repeated write would order or pay twice; a repeated time-out would be 40 s of silence.
  mayRepeat: ({ reason, response }, method) =>
    method === 'get' && (reason === 'noConnection' || (response?.status ?? 0) >= 500),
});

apiClient.interceptors.request.use((request) => {
  request.headers.set('request-startTime', String(Date.now()));
  return request;
});
