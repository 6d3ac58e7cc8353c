import { useState } from 'react';

import { getLocationByZipCode } from '@/api/location';
import { bodyOf } from '@/api/outcome';
import { useLatestQuestion } from '@/behaviour/useLatestQuestion';
import { showAlert } from '@/platform/alert';

import { TLAddressTexts } from './hindi';

export const PINCODE_LENGTH = 6;

type Verdict = { status: 'accepted' | 'running' | 'rejected' | 'failed'; city?: string };

async function judge(pincode: string, lockedCity: string): Promise<Verdict> {
  try {
    const { city } = bodyOf(await getLocationByZipCode(pincode));
    return lockedCity && city !== lockedCity
      ? { status: 'rejected' }
      : { status: 'accepted', city };
  } catch {
    return { status: 'failed' };
  }
}

/** A pincode must lie in the locked city. Without one, `onCity` hears where it lies. */
export function usePincodeCheck(lockedCity: string, onCity: (city: string) => void) {
  const [status, setStatus] = useState<Verdict['status']>('accepted');
  const ask = useLatestQuestion();

  /** For every change of the field. Gives nothing when the pincode is incomplete, or has gone. */
  async function check(pincode: string) {
    const isInField = ask();
    const isComplete = pincode.length === PINCODE_LENGTH;
    setStatus(isComplete ? 'running' : 'accepted');
    if (!isComplete) return;

    const verdict = await judge(pincode, lockedCity);
    if (!isInField()) return;
    setStatus(verdict.status);
    if (verdict.city) onCity(verdict.city);
    if (verdict.status === 'rejected') {
      showAlert('', TLAddressTexts.pincodeOutsideCity, [{ text: TLAddressTexts.ok }]);
    }
    return verdict;
  }

  return { status, check };
}
