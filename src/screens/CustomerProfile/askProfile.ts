import type { Manner } from '@/api/client';
import { getTlUser } from '@/api/customers';
import { failureStatus } from '@/api/failure';
import { recordOf } from '@/api/outcome';
import type { Id } from '@/api/reply';

/** Null for a customer whom the service no longer knows: there, trying again is of no use. */
export async function askProfile(userId: Id, manner?: Manner) {
  try {
    const profile = recordOf(await getTlUser(userId, manner));
    return profile.profileDetails ? { data: profile } : undefined;
  } catch (error) {
    if (failureStatus(error) === 400) return { data: null };
    throw error;
  }
}
