/*
 * Tells the user how their payout stands: no part taken, paid, or still to come by a certain time.
 * The message is chosen once and put into a card, which can be pressed when the payout is done.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/auth';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

import { contestStyles } from '../contestStyles';
import { getDayMonthContestUpdate } from '../times';
import { Block } from './Block';
import type { ContestWidgetProps } from './widgetProps';

export function ContestUpdate({ item }: ContestWidgetProps<'CONTEST_UPDATE'>) {
  const t = useT();
  const language = useAppSelector(selectLanguage);
  const { navigate } = useAppNavigation();

  // The order matters: the amount is checked before `payout_done`, so a contest that brought
  // nothing is never announced as paid.
  function news() {
    // The amount may be text or missing. 0.75 is cut to 0 and undefined becomes NaN, both falsy,
    // so they count as no payout; 12.5 becomes 12 and passes.
    if (!Math.trunc(Number(item.payout_amount))) {
      return t('screens/Contest/contestDetails/notParticipated');
    }
    if (item.payout_done) return t('screens/Contest/contestDetails/paymentDoneMessage');
    const interval = getDayMonthContestUpdate(item.payout_time, language);
    return t('screens/Contest/contestDetails/contestUpdateMessage', { interval });
  }

  const content = (
    <View style={[contestStyles.row, styles.content]}>
      <Icon name="bell" size={28} filled color={colors.orange} />
      <Typography variant="body_text_3" style={styles.news}>
        {news()}
      </Typography>
    </View>
  );

  // Both branches wrap the same content in the same card style, so the look doesn't change when
  // the payout arrives; it just becomes a button.
  return (
    <Block title={t('screens/Contest/contestDetails/contestUpdate')}>
      {item.payout_done ? (
        <Touchable onPress={() => navigate('Savlo')} style={contestStyles.card}>
          {content}
        </Touchable>
      ) : (
        <View style={contestStyles.card}>{content}</View>
      )}
    </Block>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 16 },
  news: { flex: 1, maxWidth: normalize(260), color: colors.mediumBlack },
});
