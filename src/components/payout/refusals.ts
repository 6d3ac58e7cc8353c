import type { AccountRefusal, FieldErrors } from '@/api/wallet';

export const isWrongCode = (refusal?: AccountRefusal | null) => refusal?.error === 'INVALID_OTP';

/** What the service says against one field, if anything. */
export function complaintAbout(field: keyof FieldErrors, errors?: FieldErrors | null) {
  const message = errors?.[field]?.message;
  return typeof message === 'string' && message ? message : undefined;
}
