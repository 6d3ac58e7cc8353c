/*
 * Draws a form for a name and a mobile number and hands both to `useAddCustomer` on submit. The
 * two texts are kept here as state and cleaned with each edit, so the inputs show exactly what
 * will be sent. The hook owns the request and what follows it, and its busy flag drives the
 * loading overlay.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { isMobileNumber, numberAfterEdit } from '@/behaviour/phoneNumber';
import { LoaderButton } from '@/components/ui/buttons/LoaderButton';
import { stepButtonLook } from '@/components/ui/buttons/stepButtonLook';
import { LoadingOverlay } from '@/components/ui/feedback/LoadingOverlay';
import { AboveKeyboard } from '@/components/ui/forms/AboveKeyboard';
import { LabelledTextInput } from '@/components/ui/forms/LabelledTextInput';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';
import { variants } from '@/theme/typography';

import { cleanName } from './cleanName';
import { useAddCustomer } from './useAddCustomer';

export function AddCustomer() {
  const t = useT();
  const [name, setName] = useState('');
  const [mobile, setMobile] = useState('');
  const { isWaiting, addCustomer } = useAddCustomer();
  // `cleanName` cuts spaces at the start only, so a name of nothing but spaces becomes '' and
  // keeps the button disabled. A space at the end has to survive, since a second word may be about
  // to follow.
  const isComplete = name !== '' && isMobileNumber(mobile);
  // Shared by both inputs and spread first, so a prop written after the spread wins. `as const`
  // keeps values such as 'done' as literal types instead of widening them to `string`.
  const field = {
    placeholder: t('screens/Customer/AddCustomer/typeHere'),
    maxLength: null,
    borderRadius: 10,
    returnKeyType: 'done',
    inputStyle: styles.input,
  } as const;

  return (
    <AboveKeyboard style={styles.screen}>
      <LoadingOverlay loading={isWaiting} />
      <ScreenHeader headertitle={t('screens/Customer/AddCustomer/addNewCustomer')} />
      <ScrollView contentContainerStyle={styles.fields} keyboardShouldPersistTaps="handled">
        <LabelledTextInput
          {...field}
          labelText={t('screens/Customer/AddCustomer/name')}
          autoCapitalize="words"
          value={name}
          onChange={(typed) => setName(cleanName(typed))}
        />
        <LabelledTextInput
          {...field}
          labelText={t('screens/Customer/AddCustomer/mobileNo')}
          keyboardType="numeric"
          value={mobile}
          onChange={(typed) => setMobile(numberAfterEdit(mobile, typed.trimStart()))}
        />
      </ScrollView>
      <LoaderButton
        text={t('screens/Customer/AddCustomer/addCustomer')}
        disabled={!isComplete}
        debounceRate={0}
        onPress={() => addCustomer(name, mobile)}
        buttonStyle={styles.submit}
        textStyle={variants.title_18}
      />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  fields: { gap: 20, paddingHorizontal: 16, paddingVertical: 24 },
  input: { minHeight: 52, paddingHorizontal: 12, textAlignVertical: 'center' },
  submit: { margin: 16, borderRadius: stepButtonLook.borderRadius },
});
