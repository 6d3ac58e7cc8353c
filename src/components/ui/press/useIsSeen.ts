import { useEffect, useState } from 'react';

import { SEEN_AFTER_MS } from './lastPress';

/** Whether `what` has stood in view for so long that a press on it is meant. The first one has. */
export function useIsSeen(what: string) {
  const [seen, setSeen] = useState(what);
  useEffect(() => {
    const timer = setTimeout(() => setSeen(what), SEEN_AFTER_MS);
    return () => clearTimeout(timer);
  }, [what]);
  return seen === what;
}
