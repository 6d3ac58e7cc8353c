import { StyleSheet, View } from 'react-native';

import { AddressInput } from '@/components/address/AddressInput';
import {
  type AddressField,
  checkSpecialCharacters,
  validationJSON,
} from '@/components/address/addressRules';
import { TestIds } from '@/components/ui/TestIds';
import { useT } from '@/i18n';

import type { useAddressForm } from './useAddressForm';
import { PINCODE_LENGTH } from './usePincodeCheck';

type Props = { form: ReturnType<typeof useAddressForm>; isCityLocked: boolean };

export function AddressFields({ form, isCityLocked }: Props) {
  const t = useT();

  const row = (field: AddressField) => ({
    label: field,
    testid: TestIds[field],
    placeholderHi: t(`screens/Auth/TLAddress/${field}`),
    value: form.values[field],
    error: form.errors[field],
    onChangeText: form.change,
    onBlur: form.leaveField,
  });

  function messageOf(field: AddressField) {
    if (checkSpecialCharacters(form.values[field])) return t('screens/Auth/TLAddress/invalidInput');
    const { msg } = validationJSON[field];
    return msg && t(msg);
  }

  return (
    <View style={styles.fields}>
      <AddressInput
        {...row('address1')}
        required
        bottomLabel={t('screens/Auth/TLAddress/address1Example')}
        errorMessage={messageOf('address1')}
      />
      <AddressInput {...row('address2')} required errorMessage={messageOf('address2')} />
      <AddressInput {...row('landmark')} errorMessage={messageOf('landmark')} />
      <AddressInput
        {...row('pincode')}
        required
        keyboardType="numeric"
        returnKeyType="done"
        maxLength={PINCODE_LENGTH}
      />
      <AddressInput {...row('city')} required editable={!isCityLocked} />
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 12, paddingHorizontal: 15, paddingVertical: 12 },
});
