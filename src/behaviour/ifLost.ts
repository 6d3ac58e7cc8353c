import { isNoAnswer } from '@/api/failure';
import type { Answer } from '@/api/reply';

/** A write that got no answer may have gone through: `lookAgain` asks the service what it holds. */
export const ifLost = <Body>(call: Answer<Body>, lookAgain: () => void): Answer<Body> =>
  call.catch((error) => {
    if (isNoAnswer(error)) lookAgain();
    throw error;
  });
