import { useEffect, useState } from 'react';

import { readCompletion } from './completions';
import { useIsPaying } from './paying';

/** Stored, but on their way for the first time. */
export const firstSendings = new Set<string>();

export const isUnconfirmed = async (key: string) =>
  !firstSendings.has(key) && Boolean(await readCompletion(key));

/** Whether the order of this key waits to be confirmed. Looked up again after every attempt. */
export function useIsUnconfirmed(key: string) {
  const isPaying = useIsPaying();
  const [blocked, setBlocked] = useState<string>();

  useEffect(() => {
    let isWanted = true;
    void isUnconfirmed(key).then((is) => isWanted && setBlocked(is ? key : undefined));
    return () => {
      isWanted = false;
    };
  }, [key, isPaying]);

  return blocked === key;
}
