import { useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, type TextInput, View } from 'react-native';

import { getUserDetails } from '@/api/account';
import { recordOf } from '@/api/outcome';
import type { LeaderBankAccount } from '@/api/records/leader';
import { manageBankDetails } from '@/api/wallet';
import { sendOnce } from '@/behaviour/sendOnce';
import { Button } from '@/components/ui/buttons/Button';
import { AboveKeyboard } from '@/components/ui/forms/AboveKeyboard';
import { LabelledTextInput } from '@/components/ui/forms/LabelledTextInput';
import { useT } from '@/i18n';
import { showShortToast } from '@/platform/toast';
import { unlessText } from '@/routes/params';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { useDispatch } from '@/store/hooks';
import { getUserDetailsByTokenRequest, setUpdatedBasicInfo } from '@/store/slices/auth';
import { setHeaderTitle } from '@/store/slices/configReducer';
import { colors } from '@/theme/colors';

import { failingFields, FIELDS } from './fields';

async function isStored(bank: LeaderBankAccount) {
  const stored = recordOf(await getUserDetails()).bank_details;
  const textOf = (value: unknown) => String(value ?? '').trim();
  return FIELDS.every(({ name }) => textOf(stored?.[name]) === textOf(bank[name]));
}

export function BankDetailsForm() {
  const t = useT();
  const dispatch = useDispatch();
  const { goBack } = useAppNavigation();
  const params = useRouteParams<'BankDetailsForm'>();
  const [isEdit] = useState(params.mode === 'edit');
  // The stored record's other fields stay in it, and go back unchanged.
  const [bank, setBank] = useState<LeaderBankAccount>(
    (isEdit && unlessText(params.bank_details)) || {},
  );
  const [displayErrors, setDisplayErrors] = useState<string[]>([]);
  const inputs = useRef<(TextInput | null)[]>([]);
  const title = t(
    isEdit ? 'screens/BankDetailsForm/updateBankAcc' : 'screens/BankDetailsForm/addBankAcc',
  );

  useLayoutEffect(() => void dispatch(setHeaderTitle(title)), [dispatch, title]);

  async function save() {
    const failing = failingFields(bank);
    setDisplayErrors(failing);
    if (failing.length > 0) return;
    const saved = await sendOnce(
      `own bank account ${JSON.stringify(bank)}`,
      () => manageBankDetails(bank),
      () => isStored(bank),
    );
    if (!saved) return;
    if (!saved.found && !saved.body?.ifsc_code) return showShortToast(t('common/tryLater'));
    // Her record may not come: the page beneath would still ask for an account.
    dispatch(setUpdatedBasicInfo({ bank_details: bank }));
    dispatch(getUserDetailsByTokenRequest());
    goBack();
  }

  return (
    <AboveKeyboard style={styles.screen}>
      <ScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.fields}
      >
        {FIELDS.map(({ name, label, error, input }, index) => (
          <LabelledTextInput
            key={name}
            {...input}
            required
            labelText={t(label)}
            placeholder={t(label)}
            fontType="content1"
            value={String(bank[name] ?? '')}
            onChange={(text) => setBank((typed) => ({ ...typed, [name]: text }))}
            error={displayErrors.includes(name)}
            errorMessage={t(error)}
            setRef={(field) => void (inputs.current[index] = field)}
            onSubmitEditing={() => inputs.current[index + 1]?.focus()}
          />
        ))}
      </ScrollView>
      <View style={styles.panel}>
        <Button btnText={title} buttonWidth="100%" borderRadius={10} onPress={save} />
      </View>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  fields: { padding: 16, gap: 4 },
  panel: {
    padding: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: colors.white,
    boxShadow: `0 -1px 6px ${colors.lighterBlack}`,
  },
});
