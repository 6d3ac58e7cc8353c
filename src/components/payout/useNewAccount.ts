import { useRef } from 'react';

import { failureBody } from '@/api/failure';
import { bodyOf } from '@/api/outcome';
import {
  type AccountFields,
  type AccountRefusal,
  type FieldErrors,
  getWalletOtp,
} from '@/api/wallet';
import { tellIfUntold } from '@/behaviour/ifAccepted';
import { useAppNavigation } from '@/routes/useAppNavigation';

import { takeInNewAccount, useAccountCreation } from './accountCreation';
import { isWrongCode } from './refusals';
import { useReturnToAccounts } from './useReturnToAccounts';

/** Puts the service's messages under the form's fields, and says whether any got one. */
type ShowErrors = (errors?: FieldErrors | null) => boolean;

/** A form's way to a new account: the code request, the code screen, and back to the list. */
export function useNewAccount(showErrors: ShowErrors = () => false) {
  const navigation = useAppNavigation();
  const returnToAccounts = useReturnToAccounts();
  const wasCodeRequested = useRef(false);

  const { isCreating } = useAccountCreation({
    onCreated() {
      returnToAccounts();
      takeInNewAccount();
    },
    onFailed(refusal) {
      // It never reached the service: the filled form waits for another try.
      if (!refusal) return;
      const canBeMended = showErrors(refusal.createAccountResult?.errors);
      if (!canBeMended && !isWrongCode(refusal) && wasCodeRequested.current) returnToAccounts();
    },
  });

  async function requestCode(item: AccountFields) {
    if (!navigation.isFocused()) return;
    try {
      bodyOf(await getWalletOtp({ type: 'create', isDebug: false, ...item }));
    } catch (error) {
      const refusal: AccountRefusal | undefined = failureBody(error);
      if (!showErrors(refusal?.errors)) tellIfUntold(error);
      return;
    }
    if (!navigation.isFocused()) return;
    wasCodeRequested.current = true;
    navigation.navigate('VerifyAccount', { type: 'create', item });
  }

  return { requestCode, isCreating };
}
