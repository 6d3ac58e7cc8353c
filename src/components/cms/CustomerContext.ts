import { createContext } from 'react';

import type { Id } from '@/api/reply';

export type ShownCustomer = {
  currentUser?: string | null;
  currentUserPhone?: string | null;
  cx_id?: Id | null;
};

/** The customer whose profile a page stands in. Its message banners are written to them. */
export const CustomerContext = createContext<ShownCustomer | undefined>(undefined);
