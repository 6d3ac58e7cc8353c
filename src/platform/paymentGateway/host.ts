import { createHostSlot } from '../hostSlot';
import type { PaymentPageRequest } from './types';

/** Null closes the page. */
export const paymentPageHost = createHostSlot<PaymentPageRequest | null>();
