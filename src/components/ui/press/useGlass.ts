import { useCallback, useState } from 'react';

import type { GlassProps } from './Glass';

/** A glass that is laid again and again; the latest end counts. */
export function useGlass() {
  const [glass, setGlass] = useState<GlassProps>();
  const lay = useCallback((forMs: number, style?: GlassProps['style']) => {
    const until = performance.now() + forMs;
    setGlass((now) => ({ style, until: Math.max(until, now?.until ?? 0) }));
  }, []);
  return { glass, lay };
}
