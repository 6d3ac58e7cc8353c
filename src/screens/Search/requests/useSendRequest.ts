import { useRef } from 'react';

import { addNewProductRequest, getAllProductRequests } from '@/api/catalogue';
import { recordsIn } from '@/api/reply';
import { ifAccepted } from '@/behaviour/ifAccepted';

/** Says whether the service now holds the request. */
export function useSendRequest() {
  const inDoubt = useRef<string>(undefined);

  return async function send(text: string) {
    // The last try may have arrived, and only its reply been lost.
    if (inDoubt.current === text) {
      const held = await ifAccepted(getAllProductRequests());
      if (!held) return false;
      if (recordsIn(held.body).some(({ request_product }) => request_product === text)) return true;
    }
    const isAccepted = !!(await ifAccepted(addNewProductRequest(text)));
    inDoubt.current = isAccepted ? undefined : text;
    return isAccepted;
  };
}
