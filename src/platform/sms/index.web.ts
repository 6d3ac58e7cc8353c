/*
 * Hears one-time codes from WebOTP, where the browser has it, and texts from the local inbox; the
 * returned function ends both.
 */
import { onInbox } from '../localService';
import type { Sms } from './types';

/** WebOTP hands over the code alone, of a message that ends in "@host #code". */
async function askBrowserForCode(signal: AbortSignal) {
  if (!('OTPCredential' in window)) return undefined;
  const request = { otp: { transport: ['sms'] }, signal };
  // Stopping aborts the request, which rejects it; the catch turns that into "no code" instead of
  // an unhandled error.
  const credential = await navigator.credentials.get(request).catch(() => null);
  return (credential as { code?: string } | null)?.code;
}

export const sms: Sms = {
  listen(onText) {
    const asking = new AbortController();
    // One request yields at most one code, and it isn't repeated; the inbox goes on until stopped.
    void askBrowserForCode(asking.signal).then((code) => code && onText(code));
    const leaveInbox = onInbox('sms', ({ text }) => onText(text));

    return () => {
      asking.abort();
      leaveInbox();
    };
  },
};
