import {
  AxiosError,
  type AxiosInstance,
  type AxiosResponse,
  type InternalAxiosRequestConfig as Config,
} from 'axios';

import { earlyRequest } from '@/platform/earlyRequest';
import type { EarlyReply } from '@/platform/earlyRequest/types';

/** Ends as the request itself would have. The time-out runs from now: till now nobody waited. */
const endingOf = (early: Promise<EarlyReply>, config: Config) =>
  new Promise<AxiosResponse>((resolve, reject) => {
    const timer = setTimeout(
      () => reject(new AxiosError('No answer in time', AxiosError.ECONNABORTED, config)),
      config.timeout,
    );
    void early.then((reply) => {
      clearTimeout(timer);
      if (!reply) return reject(new AxiosError('No connection', AxiosError.ERR_NETWORK, config));
      const { status, text } = reply;
      const response = { status, statusText: '', data: text, headers: {}, config };
      if (config.validateStatus?.(status)) return resolve(response);
      reject(new AxiosError('Refused', AxiosError.ERR_BAD_RESPONSE, config, undefined, response));
    });
  });

/** A request that is already on its way becomes the client's first try, and is not sent again. */
export function takeOverEarlyRequest(http: AxiosInstance) {
  http.interceptors.request.use((request) => {
    const { method, url = '', headers } = request;
    const early = method === 'get' && earlyRequest.take(url, headers.Authorization?.toString());
    if (early) {
      // A repeat starts from the settings that the failure names: those go to the network again.
      request.adapter = (config) => endingOf(early, { ...config, adapter: http.defaults.adapter });
    }
    return request;
  });
}
