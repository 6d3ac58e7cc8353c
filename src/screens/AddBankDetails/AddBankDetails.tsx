/*
 * Shows the form for a new payout account, either UPI or bank. The route's parameters choose the
 * kind and the starting values, and `Content` keeps and submits what is typed.
 */
import { StyleSheet } from 'react-native';

import { AboveKeyboard } from '@/components/ui/forms/AboveKeyboard';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { useT } from '@/i18n';
import { isOn, unlessText } from '@/routes/params';
import { useRouteParams } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { Content } from './Content';
import { formOf } from './form';

/** `edit` only fills the fields: what is saved is always a new account. */
export function AddBankDetails() {
  const t = useT();
  const { account_type, edit, data } = useRouteParams<'AddBankDetails'>();
  // Any type other than "vpa", a missing one included, gives the bank form.
  const isUpi = account_type === 'vpa';
  const start = formOf(isOn(edit) ? unlessText(data) : undefined);

  // `Content` reads `start` only when it mounts, so the key remounts it when the kind or the
  // starting values change.
  return (
    <AboveKeyboard style={styles.screen}>
      <ScreenHeader
        headertitle={t(`screens/AddBankDetails/Header/${isUpi ? 'enterUPI' : 'enterBankAcc'}`)}
      />
      <Content key={JSON.stringify([isUpi, start])} isUpi={isUpi} start={start} />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white } });
