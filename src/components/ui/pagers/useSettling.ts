import { useEffect, useEffectEvent, useState } from 'react';

/** A browser doesn't say when a scroll ends: pages that have stood this long have come to rest. */
const STILL_MS = 100;
/** Of a page's width: offsets are rounded to pixels. */
const SLACK = 0.01;

/** Tells, from a pager's offsets in pages, where its moves end. */
export function useSettling(onRest: (page: number) => void) {
  const [standsOn, setStandsOn] = useState<number>();

  const rest = useEffectEvent(onRest);
  useEffect(() => {
    if (standsOn === undefined) return;
    const timer = setTimeout(() => rest(standsOn), STILL_MS);
    return () => clearTimeout(timer);
  }, [standsOn]);

  return (offset: number) => {
    const nearest = Math.round(offset);
    setStandsOn(Math.abs(offset - nearest) < SLACK ? nearest : undefined);
  };
}
