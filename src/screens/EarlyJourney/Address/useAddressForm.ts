import { useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { EARLY_JOURNEY } from '@/analytics/eventGroups';
import { signUp } from '@/api/signIn';
import { ifAccepted } from '@/behaviour/ifAccepted';
import {
  checkSpecialCharacters,
  faultsOf,
  normaliseAddressLine,
} from '@/components/address/addressRules';
import { readPoint } from '@/components/address/coordinates';
import { useAddressAt } from '@/components/address/useAddressAt';
import { setText } from '@/platform/storage';
import { useRouteParams } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { leaderMemory } from '@/store/leaderMemory';
import { selectUser, updateShowAddressScreen } from '@/store/slices/auth';

import { SIGNUP_FLOW } from '../signupFlow';
import { usePassStep } from '../usePassStep';

type Line = 'address1' | 'address2';

const BLANK: Record<Line, string> = { address1: '', address2: '' };
const INVALID = 'Invalid input';
const TOO_BRIEF = 'Address vistaar me bataiye';

/** What she has typed, also after a way over the map, until it is saved. */
const typedLines = leaderMemory<string>();

function errorAtPress(line: Line, text: string) {
  const fault = faultsOf(line, text).at(-1);
  if (!fault) return '';
  return fault === 'length' ? TOO_BRIEF : INVALID;
}

/** The located place, the two lines under it, and the way to send them. */
export function useAddressForm() {
  const params = useRouteParams<'EnterAddress'>();
  const leader = useAppSelector(selectUser);
  const passStep = usePassStep('InviteFriends');
  const { place, retry } = useAddressAt(
    readPoint(params.lat ?? leader.lat, params.lng ?? leader.lng),
  );
  const [errors, setErrors] = useState(BLANK);
  const [typed, setTyped] = useState(() => Object.fromEntries(typedLines));

  // Lines from another pincode describe another house. What she has typed stays.
  const isElsewhere = place?.pincode && String(place.pincode) !== String(leader.pincode);
  const given = {
    address1: params.address1 ?? leader.address1 ?? '',
    address2: params.address2 ?? leader.address2 ?? '',
  };
  const lines = { ...(isElsewhere ? BLANK : given), ...typed };

  function check(line: Line, text: string) {
    setErrors((now) => ({ ...now, [line]: checkSpecialCharacters(text) ? INVALID : '' }));
  }

  async function submit() {
    const { address1, address2 } = lines;
    const found = {
      address1: errorAtPress('address1', address1),
      address2: errorAtPress('address2', address2),
    };
    setErrors(found);
    if (found.address1 || found.address2) return;

    const saved = await ifAccepted(
      signUp({
        address1: normaliseAddressLine(address1),
        address2: normaliseAddressLine(address2),
        pincode: place?.pincode,
      }),
    );
    if (!saved) return;

    typedLines.clear();
    await setText('address_added', 'true');
    trackEvent(EARLY_JOURNEY.ADDRESS_FORM_SUBMITTED, SIGNUP_FLOW);
    passStep(updateShowAddressScreen(lines));
  }

  return {
    place,
    retry,
    field: (line: Line) => ({
      value: lines[line],
      error: errors[line],
      onChangeText(text: string) {
        typedLines.set(line, text.trimStart());
        setTyped(Object.fromEntries(typedLines));
        check(line, text);
      },
      onBlur: () => check(line, lines[line]),
    }),
    isFilled: Object.values(lines).every((text) => text.trim().length >= 2),
    submit,
  };
}
