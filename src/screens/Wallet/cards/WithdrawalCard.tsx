import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import type { WalletTransaction } from '@/api/records/wallet';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { cardStyles } from './cardStyles';
import { ArrowUpIcon } from './icons';
import { getStatusColor, type Status, StatusText } from './status';
import type { CardLook } from './TransactionCard';
import { WithdrawalDetails } from './WithdrawalDetails';

type Props = CardLook & Status & { withdrawal: WalletTransaction };

const UNFOLD_MS = 200;

/** Money that left the wallet. Its amount opens the details. */
export function WithdrawalCard({ withdrawal, status, statusKey, ...look }: Props) {
  const [panel, setPanel] = useState<'closed' | 'open' | 'closing'>('closed');
  const [unfolded] = useState(() => new Animated.Value(0));
  const height = unfolded.interpolate({
    inputRange: [0, 1],
    outputRange: [0, withdrawal.failure_reason ? 160 : 100],
  });
  const rotate = unfolded.interpolate({ inputRange: [0, 1], outputRange: ['90deg', '270deg'] });

  function toggle() {
    const opens = panel !== 'open';
    setPanel(opens ? 'open' : 'closing');
    Animated.timing(unfolded, {
      toValue: opens ? 1 : 0,
      duration: UNFOLD_MS,
      useNativeDriver: false,
    }).start(({ finished }) => finished && !opens && setPanel('closed'));
  }

  return (
    <View style={[cardStyles.card, look.containerStyle]}>
      <View style={cardStyles.body}>
        <View style={cardStyles.row}>
          {look.shouldShowPassbookType && (
            <Typography variant="caption_2" style={[cardStyles.words, cardStyles.grey]}>
              {look.typeHi}
            </Typography>
          )}
          <ArrowUpIcon color={getStatusColor(statusKey)} />
          <Typography variant="caption_2" style={cardStyles.grey}>
            {withdrawal.date}
          </Typography>
        </View>
        <View style={cardStyles.row}>
          <Typography variant="body_text_4" style={cardStyles.words}>
            {withdrawal.reason}
          </Typography>
          <View style={cardStyles.end}>
            <Touchable aria-expanded={panel === 'open'} onPress={toggle} style={styles.amount}>
              <Typography variant="title_18" style={cardStyles.dark}>
                {`-${withdrawal.amount ?? ''}`}
              </Typography>
              <Animated.View style={{ transform: [{ rotate }] }}>
                <ChevronRightIcon strokeColor={colors.primary} />
              </Animated.View>
            </Touchable>
            <StatusText status={status} statusKey={statusKey} />
          </View>
        </View>
      </View>
      <Animated.View style={[styles.panel, { height }]}>
        {panel !== 'closed' && <WithdrawalDetails withdrawal={withdrawal} />}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  amount: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    minHeight: 44,
    marginVertical: -8,
    paddingLeft: 16,
  },
  panel: { overflow: 'hidden' },
});
