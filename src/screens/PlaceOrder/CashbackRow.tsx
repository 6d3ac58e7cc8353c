import { StyleSheet, View } from 'react-native';

import { applyCashBack, dontUseCashBack } from '@/api/cart';
import type { CartPageSection } from '@/api/records/cartPage';
import type { Id } from '@/api/reply';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { useIsPaying } from '@/behaviour/payment/paying';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { asCartChange } from '@/components/cart/cartChanges';
import { CheckRow } from '@/components/ui/forms/CheckRow';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

type Props = { section: CartPageSection<'useWalletBalance'>; customerId: Id };

/** The box shows what the service holds, so it turns with the next page. */
export function CashbackRow({ section, customerId }: Props) {
  const isPaying = useIsPaying();
  const { run, isBusy } = useOneAtATime();
  const toggleUseCashBack = section.checked ? dontUseCashBack : applyCashBack;

  return (
    <View style={styles.row}>
      <CheckRow
        checked={!!section.checked}
        color={colors.primary}
        label={section.use_wallet_balance_text_template}
        disabled={isPaying || isBusy}
        onToggle={() => void run(() => ifAccepted(asCartChange(toggleUseCashBack(customerId))))}
        style={styles.choice}
      />
      <View style={styles.balance}>
        <Typography variant="caption_2" style={styles.caption}>
          {section.wallet_balance_text}
        </Typography>
        <Typography variant="title_18">{section.wallet_balance}</Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 8,
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: colors.white,
  },
  choice: { flex: 1 },
  balance: { alignItems: 'flex-end' },
  caption: { color: colors.lightBlack },
});
