import { useEffect, useRef } from 'react';

/** For what runs after an `await`: whether the component is still mounted. */
export function useIsMounted() {
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return () => isMounted.current;
}
