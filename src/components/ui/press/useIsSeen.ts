import { useEffect, useState } from 'react';

import { SEEN_AFTER_MS } from './lastPress';

/** Whether `what` has been shown long enough for a press to mean it. What is shown first counts at once. */
export function useIsSeen(what: string) {
  const [seen, setSeen] = useState(what);
  useEffect(() => {
    const timer = setTimeout(() => setSeen(what), SEEN_AFTER_MS);
    return () => clearTimeout(timer);
  }, [what]);
  return seen === what;
}
