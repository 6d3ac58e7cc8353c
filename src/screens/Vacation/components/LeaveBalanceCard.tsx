import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { LeaveBalance, LeaveType } from '@/api/records/vacation';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { isNewToLeave } from './history';
import type { LeaveProps } from './LeaveScreen';
import { LeaveTitle } from './LeaveTitle';
import type { BalanceHint } from './useBalanceHint';

const countText = (value: LeaveBalance['value']) => String(value ?? '').replace(/^[1-9]$/, '0$&');

type BalanceProps = { type: LeaveType; balance?: LeaveBalance | null; hint: BalanceHint };

function Balance({ type, balance, hint }: BalanceProps) {
  const isUsedUp = balance?.value === 0;
  return (
    <Touchable
      disabled={isUsedUp}
      aria-expanded={hint.open === type}
      style={[styles.half, type === 'UNPAID' && styles.divided]}
      onPress={() => hint.toggle(type)}
    >
      <LeaveTitle type={type}>
        <View style={styles.count}>
          <Typography variant="title_20">{countText(balance?.value)}</Typography>
          {!isUsedUp && <Icon name="info" size={16} color={colors.lightBlack} />}
        </View>
      </LeaveTitle>
    </Touchable>
  );
}

function HintBubble({ type, balance, hint }: BalanceProps) {
  const { width } = useWindowDimensions();
  const isPaid = type === 'PAID';
  return (
    <Pressable
      role="alert"
      style={[styles.bubble, { width: width * 0.65 }, isPaid ? styles.atLeft : styles.atRight]}
      onPress={hint.closeSoon}
    >
      <View style={[styles.pointer, { left: isPaid ? 42 : '52%' }]} />
      <Typography variant="body_text_3">{balance?.hint}</Typography>
    </Pressable>
  );
}

export function LeaveBalanceCard({ details, hint }: LeaveProps) {
  const { paid_leaves: PAID, unpaid_leaves: UNPAID, labels } = details;
  const isUsedUp = PAID?.value === 0 && UNPAID?.value === 0 && !isNewToLeave(details);

  return (
    <View style={styles.card}>
      <Typography variant="body_text_4">{labels?.total_month_limit}</Typography>
      <View style={styles.halves}>
        <Balance type="PAID" balance={PAID} hint={hint} />
        <Balance type="UNPAID" balance={UNPAID} hint={hint} />
        {hint.open && (
          <HintBubble type={hint.open} balance={{ PAID, UNPAID }[hint.open]} hint={hint} />
        )}
      </View>
      {isUsedUp && !!labels?.limit_exceed && (
        <Typography variant="caption_2" style={styles.usedUp}>
          {labels.limit_exceed}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    zIndex: 1,
    gap: 8,
    marginHorizontal: 16,
    marginVertical: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: 'rgba(0, 171, 89, 0.4)',
    backgroundColor: colors.white,
  },
  halves: { zIndex: 1, flexDirection: 'row' },
  half: { flex: 1 },
  divided: { paddingLeft: 12, borderLeftWidth: 1, borderLeftColor: colors.blank_grey },
  count: { minHeight: 30, flexDirection: 'row', alignItems: 'center', gap: 6 },
  usedUp: { color: colors.lightBlack },
  bubble: {
    position: 'absolute',
    top: '100%',
    marginTop: 6,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.mercury,
    backgroundColor: colors.white,
    boxShadow: '0 3px 8px rgba(0, 0, 0, 0.18)',
  },
  atLeft: { left: 0 },
  atRight: { right: 0 },
  pointer: {
    position: 'absolute',
    top: -7,
    width: 12,
    height: 12,
    borderTopWidth: 1,
    borderLeftWidth: 1,
    borderColor: colors.mercury,
    backgroundColor: colors.white,
    transform: [{ rotate: '45deg' }],
  },
});
