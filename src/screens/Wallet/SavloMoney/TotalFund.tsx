import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SAVLO_EVENTS } from '@/analytics/eventGroups';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectWalletBalance } from '@/store/slices/wallet';
import { colors } from '@/theme/colors';

import { cardStyles } from '../cards/cardStyles';

export function TotalFund() {
  const t = useT();
  const { navigate } = useAppNavigation();
  const balance = useAppSelector(selectWalletBalance);

  function withdraw() {
    trackEvent(SAVLO_EVENTS.PAISE_NIKALE);
    // A screen that is open already must not keep the savings plan's mode.
    navigate('WithdrawMoney', {});
  }

  return (
    <View style={[cardStyles.card, cardStyles.body, cardStyles.row]}>
      <View style={styles.fund}>
        <Typography variant="body_text_3" style={cardStyles.grey}>
          {t('savlo/totalFund')}
        </Typography>
        <Typography variant="title_20" style={cardStyles.dark}>
          {`${t('common/rupee')} ${balance ?? 0} `}
        </Typography>
      </View>
      <Touchable onPress={withdraw} style={styles.withdraw}>
        <Typography variant="body_text_2" style={styles.label}>
          {t('savlo/withdrawMoney')}
        </Typography>
        <ChevronRightIcon strokeColor={colors.white} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  fund: { flex: 1 },
  withdraw: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingLeft: 14,
    paddingRight: 8,
    borderRadius: 10,
    backgroundColor: colors.primary,
  },
  label: { color: colors.white },
});
