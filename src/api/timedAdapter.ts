import axios, { type AxiosAdapter, AxiosError, isAxiosError } from 'axios';

/** Times a try with a timer of our own: Android reports its own limit as a lost connection. */
export const timedAdapter: AxiosAdapter = async (config) => {
  const send = axios.getAdapter(axios.defaults.adapter);
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), config.timeout);
  try {
    return await send({ ...config, timeout: 0, signal: limit.signal });
  } catch (error) {
    if (limit.signal.aborted)
      throw new AxiosError('No answer in time', AxiosError.ECONNABORTED, config);
    // A repeat starts from the settings that the failure names, and needs its limit again.
    if (isAxiosError(error)) error.config = config;
    throw error;
  } finally {
    clearTimeout(timer);
  }
};
