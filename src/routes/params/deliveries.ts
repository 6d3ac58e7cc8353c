import type { Id } from '@/api/reply';

export type DeliveriesParams = {
  OTPVerification: { action: string; id: Id; otpLength: number; otpText: string };
};
