import { ScrollView, StyleSheet, View } from 'react-native';

import { askYesOrNo } from '@/behaviour/useAlert';
import { AccountLines } from '@/components/payout/AccountLines';
import { isUpi, renderMaskedAccountNumber } from '@/components/payout/accounts';
import { ToAccountList } from '@/components/payout/ToAccountList';
import { useReturnToAccounts } from '@/components/payout/useReturnToAccounts';
import { Button } from '@/components/ui/buttons/Button';
import { LoadingOverlay } from '@/components/ui/feedback/LoadingOverlay';
import { AboveKeyboard } from '@/components/ui/forms/AboveKeyboard';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { type Translate, useT } from '@/i18n';
import { unlessText } from '@/routes/params';
import { useRouteParams } from '@/routes/useAppNavigation';
import { useBackKey } from '@/routes/useBackKey';
import { colors } from '@/theme/colors';

import { AccountCodeBoxes } from './AccountCodeBoxes';
import { ResendLine } from './ResendLine';
import { type PendingChange, useVerification } from './useVerification';

const TEXTS = 'screens/VerifyAccount';

function instruction(t: Translate, { type, item }: PendingChange) {
  const kind = item.account_number ? t(`${TEXTS}/bankAcc`) : 'UPI';
  return type === 'create'
    ? `${t(`${TEXTS}/new`)} ${kind} ${t(`${TEXTS}/toAddEnterOTP`)}`
    : `${t(`${TEXTS}/your`)} ${kind} ${t(`${TEXTS}/toRemoveEnterOTP`)}`;
}

function Verification(change: PendingChange) {
  const t = useT();
  const { type, item } = change;
  const { entry, setEntry, isCreating, resend, verify } = useVerification(change);
  const returnToAccounts = useReturnToAccounts();

  function askToCancel() {
    askYesOrNo({
      title: '',
      subTitle: t(`${TEXTS}/doYouWantToCancelVerification`),
      cancelText: t(`${TEXTS}/no`),
      okText: t(`${TEXTS}/yes`),
      onOkay: returnToAccounts,
    });
    return true;
  }
  useBackKey(askToCancel);

  return (
    <AboveKeyboard style={styles.screen}>
      <ScreenHeader
        alwaysEnable
        headertitle={t(type === 'create' ? `${TEXTS}/verifyAcc` : `${TEXTS}/verify`)}
        goingBackHandler={askToCancel}
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <AccountLines
            initialOf={isUpi(item) ? (item.upi_address ?? '') : undefined}
            first={item.user_name || item.name || item.upi_address}
            second={item.upi_address || renderMaskedAccountNumber(item.account_number)}
          />
        </View>
        <Typography variant="subtitle_16" style={styles.instruction}>
          {instruction(t, change)}
        </Typography>
        <AccountCodeBoxes entry={entry} onChange={setEntry} />
        <ResendLine onResend={resend} />
        <Button
          btnText={t(`${TEXTS}/verify`)}
          IconRight={<Icon name="forward" size={20} color={colors.white} style={styles.arrow} />}
          disabled={!entry.boxes.every(Boolean)}
          buttonWidth="100%"
          borderRadius={10}
          onPress={verify}
        />
      </ScrollView>
      <LoadingOverlay loading={isCreating} />
    </AboveKeyboard>
  );
}

export function VerifyAccount() {
  const params = useRouteParams<'VerifyAccount'>();
  const item = unlessText(params.item);
  if (!item) return <ToAccountList />;
  return <Verification type={params.type === 'delete' ? 'delete' : 'create'} item={item} />;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { gap: 16, padding: 16 },
  card: { padding: 14, borderWidth: 1, borderRadius: 12, borderColor: colors.mercury },
  instruction: { marginTop: 8, textAlign: 'center', color: colors.mediumBlack },
  arrow: { marginLeft: 8 },
});
