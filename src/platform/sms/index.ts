import { addListener, getOtp } from 'react-native-otp-verify';

import { onInbox } from '../localService';
import type { Sms } from './types';

/** What the retriever sends in place of a message after five minutes without one. */
const TIMED_OUT = 'Timeout Error.';

// Without Play services there is no retriever, and the code is typed.
const awaitOneMessage = () => void getOtp().catch(() => {});

export const sms: Sms = {
  listen(onText) {
    const retriever = addListener((text) => {
      awaitOneMessage();
      if (text && text !== TIMED_OUT) onText(text);
    });
    awaitOneMessage();
    const leaveInbox = onInbox('sms', ({ text }) => onText(text));

    return () => {
      retriever.remove();
      leaveInbox();
    };
  },
};
