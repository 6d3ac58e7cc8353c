import { useState } from 'react';

import { bodyOf } from '@/api/outcome';
import { getIfscDetails, type IfscDetails } from '@/api/wallet';
import { useLatestQuestion } from '@/behaviour/useLatestQuestion';

export const IFSC_LENGTH = 11;

type Lookup = { isRunning?: boolean; hasFailed?: boolean; branch?: IfscDetails | null };

/** Finds the branch of a whole IFSC. An answer for an earlier text is dropped. */
export function useIfscLookup() {
  const ask = useLatestQuestion();
  const [lookup, setLookup] = useState<Lookup>({});

  async function lookUp(ifsc: string) {
    const isWanted = ask();
    if (ifsc.length !== IFSC_LENGTH) return setLookup({});

    setLookup({ isRunning: true });
    const found = await getIfscDetails(ifsc)
      .then((reply) => ({ branch: bodyOf(reply) }))
      .catch(() => ({ hasFailed: true }));
    if (isWanted()) setLookup(found);
  }

  return { ...lookup, lookUp };
}
