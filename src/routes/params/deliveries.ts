/*
 * Types the parameters of the delivery routes; the two day lists share one shape, and code entry
 * has its own.
 */
import type { Id } from '@/api/reply';

/** `tab` only goes into events. */
type DayListParams = { date: string; spokeName: string; tab: string };

export type DeliveriesParams = {
  DeliveryOrdersList: DayListParams;
  DeliveryReturnsList: DayListParams;
  OTPVerification: { action: string; id: Id; otpLength: number; otpText: string };
};
