/*
 * Draws one payout account as a card, with a part that chooses it and a menu that deletes it. It
 * keeps no state: presses go to the parent's callbacks, and the parent says when the row is busy.
 * A blacklisted account also gets a strip with a warning and an edit button above its row.
 */
import { StyleSheet, View } from 'react-native';

import type { FundAccount } from '@/api/records/wallet';
import { AccountLines } from '@/components/payout/AccountLines';
import { isUpi, renderMaskedAccountNumber } from '@/components/payout/accounts';
import { TextButton } from '@/components/ui/buttons/TextButton';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { Icon } from '@/components/ui/icons/Icon';
import { PopupMenu } from '@/components/ui/modals/PopupMenu';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors, designColors } from '@/theme/colors';

type Props = {
  account: FundAccount;
  /** The code for its deletion is being asked for. */
  isBusy: boolean;
  /**
   * Called for a blacklisted account too, since its row is faded but not disabled.
   */
  onChoose: () => void;
  /**
   * Offered only in the warning strip.
   */
  onEdit: () => void;
  /**
   * Comes from the menu, which gives way to a spinner while isBusy, so this row can't ask for a
   * second deletion meanwhile.
   */
  onDelete: () => void;
};

export function AccountRow({ account, isBusy, onChoose, onEdit, onDelete }: Props) {
  const t = useT();
  // The flag is doubly negated where it is used, because a bare 0 would be rendered as text, which
  // React Native refuses inside a View.
  const { user_name, upi_address, account_number, is_blacklisted } = account;
  // An empty name falls back as well as a missing one: with the name "" and the address "a@b", the
  // title and its initial come from "a@b".
  const upiTitle = user_name || upi_address || '';

  return (
    <View style={styles.card}>
      {!!is_blacklisted && (
        <View style={styles.warning}>
          <Icon name="warning" size={18} color={colors.errorRed} />
          <Typography variant="caption_1" style={styles.warningText}>
            {t('savlo/accountDetailsWrong')}
          </Typography>
          <TextButton label={t('screens/WithdrawMoney/Content/editAcc')} onPress={onEdit} />
        </View>
      )}
      <View style={[styles.row, !!is_blacklisted && styles.faded]}>
        <Touchable style={styles.name} onPress={onChoose}>
          {isUpi(account) ? (
            <AccountLines initialOf={upiTitle} first={upiTitle} second={upi_address} />
          ) : (
            <AccountLines first={user_name} second={renderMaskedAccountNumber(account_number)} />
          )}
        </Touchable>
        {isBusy ? (
          <Spinner size="small" style={styles.spinner} />
        ) : (
          <PopupMenu
            label={t('screens/WithdrawMoney/Content/moreOptions')}
            entries={[
              { text: t('screens/WithdrawMoney/Content/delete'), icon: 'trash', onPress: onDelete },
            ]}
          >
            <Icon name="more" strokeWidth={3} />
          </PopupMenu>
        )}
      </View>
    </View>
  );
}

/**
 * The fading lies on the row and not on the card, so the warning stays fully visible. Hiding the
 * overflow cuts the strip's background to the card's round corners.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 12, borderColor: colors.mercury, overflow: 'hidden' },
  warning: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 12,
    backgroundColor: designColors.softPink2,
  },
  warningText: { flex: 1, color: colors.errorRed },
  row: { flexDirection: 'row', alignItems: 'center' },
  faded: { opacity: 0.2 },
  name: { flex: 1, paddingVertical: 14, paddingLeft: 12 },
  spinner: { width: 44 },
});
