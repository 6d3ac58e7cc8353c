import { useState } from 'react';

import { useOneAtATime } from '@/behaviour/useOneAtATime';
import {
  type AddressErrors,
  type AddressField,
  type AddressValues,
  SHORTEST_LINE,
  validateAddress,
  validationJSON,
} from '@/components/address/addressRules';
import { t } from '@/i18n';
import { showShortToast } from '@/platform/toast';

import { PINCODE_LENGTH, usePincodeCheck } from './usePincodeCheck';
import { useSaveAddress } from './useSaveAddress';

export function useAddressForm(prefill: AddressValues) {
  const [values, setValues] = useState(prefill);
  const [errors, setErrors] = useState<AddressErrors>({});
  const [wasSavePressed, setSavePressed] = useState(false);
  const pincode = usePincodeCheck(prefill.city, (city) => setValues((now) => ({ ...now, city })));
  const { run, isBusy } = useOneAtATime();
  const saveAddress = useSaveAddress();

  function change(field: AddressField, text: string) {
    setValues((now) => ({ ...now, [field]: text }));
    if (field === 'pincode') void pincode.check(text);
    const isLine = field === 'address1' || field === 'address2';
    if (isLine && text.length >= SHORTEST_LINE) setErrors((now) => ({ ...now, [field]: false }));
  }

  function validate() {
    const { isValid, errorObj } = validateAddress(validationJSON, values);
    setErrors(errorObj);
    return isValid;
  }

  async function send() {
    if (pincode.status !== 'failed') return saveAddress(values);
    const verdict = await pincode.check(values.pincode);
    if (verdict?.status === 'failed') showShortToast(t('common/tryLater'));
    if (verdict?.status === 'accepted') {
      await saveAddress({ ...values, city: verdict.city || values.city });
    }
  }

  return {
    values,
    errors,
    change,
    isSaving: isBusy,
    canSave:
      values.address1 !== '' &&
      values.city !== '' &&
      values.pincode.length === PINCODE_LENGTH &&
      pincode.status !== 'running' &&
      pincode.status !== 'rejected',
    leaveField() {
      if (wasSavePressed) validate();
    },
    save() {
      setSavePressed(true);
      if (validate()) void run(send);
    },
  };
}
