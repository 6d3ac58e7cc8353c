import { useState } from 'react';
import { Keyboard } from 'react-native';

import { bodyOf } from '@/api/outcome';
import { validateUpi } from '@/api/wallet';
import { useLatestQuestion } from '@/behaviour/useLatestQuestion';

import { registeredNameOf } from './upiId';

type Check = {
  isRunning?: boolean;
  isWrong?: boolean;
  /** The very id that the service confirmed. */
  verified?: { upi_address: string; name: string };
};

/** The typed id, and what the service says to it. An answer for an earlier text is dropped. */
export function useUpiCheck() {
  const ask = useLatestQuestion();
  const [text, setText] = useState('');
  const [check, setCheck] = useState<Check>({});

  function type(next: string) {
    ask();
    setText(next);
    setCheck({});
  }

  async function verify() {
    const isWanted = ask();
    const upi_address = text.trim();
    Keyboard.dismiss();
    setCheck({ isRunning: true });

    const answer = await validateUpi({ upi_address })
      .then(bodyOf)
      .catch(() => undefined);
    if (!isWanted()) return;
    const name = registeredNameOf(answer?.customer_name);
    setCheck(answer?.success === true ? { verified: { upi_address, name } } : { isWrong: true });
  }

  return { ...check, text, type, verify };
}
