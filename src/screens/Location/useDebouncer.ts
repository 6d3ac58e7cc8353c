import { useState } from 'react';

import { debounce } from '@/behaviour/debounce';

/** One waiting place for the component's life: of a burst of tasks, the last one runs. */
export function useDebouncer(wait: number) {
  const [later] = useState(() => debounce((task: () => unknown) => task(), wait));
  return later;
}
