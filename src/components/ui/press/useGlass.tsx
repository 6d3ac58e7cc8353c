import { useCallback, useState } from 'react';

import { Glass, type GlassProps } from './Glass';

/** The glasses over one thing: all of it is covered apart from the spot that she has just pressed. */
export function useGlass() {
  const [whole, setWhole] = useState<GlassProps>();
  const [spot, setSpot] = useState<GlassProps>();

  const lay = useCallback((forMs: number, style?: GlassProps['style'], isSpot = false) => {
    const until = performance.now() + forMs;
    const set = isSpot ? setSpot : setWhole;
    set((now) => ({ style, until: Math.max(until, now?.until ?? 0), isUnderFinger: isSpot }));
  }, []);

  const glass = (
    <>
      {whole && <Glass {...whole} />}
      {spot && <Glass {...spot} />}
    </>
  );
  return { glass, lay };
}
