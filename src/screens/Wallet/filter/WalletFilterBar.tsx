import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { WalletPeriod } from '@/api/records/wallet';
import type { Figures } from '@/components/payout/useWalletFigures';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { tellChanged } from '@/store/changes';
import { useAppSelector, useDispatch } from '@/store/hooks';
import {
  selectFilterName,
  selectPeriodSummary,
  selectWalletFilter,
  setCurrentFilter,
} from '@/store/slices/wallet';
import { colors } from '@/theme/colors';

import { FilterSheet } from './FilterSheet';

type Sheet = 'closed' | 'open' | 'applied';

/** Names the applied period, and lets the leader choose another. */
export function WalletFilterBar({ figures }: { figures: Figures }) {
  const t = useT();
  const dispatch = useDispatch();
  const [sheet, setSheet] = useState<Sheet>('closed');
  const summary = useAppSelector(selectPeriodSummary);
  const name = useAppSelector(selectFilterName);
  const { fromDate, toDate } = useAppSelector(selectWalletFilter);
  const [period = '', rest = ''] = (summary?.appliedFilter ?? name).split('"').filter(Boolean);
  // The sheet stays until the period that it has applied has its figures.
  if (sheet === 'applied' && summary) setSheet('closed');

  function apply(key: string | undefined, dates: WalletPeriod) {
    const isSamePeriod = dates.fromDate === fromDate && dates.toDate === toDate;
    dispatch(setCurrentFilter(key, dates));
    // Applied once more, the same period is asked for again.
    if (isSamePeriod) tellChanged('wallet');
    // Figures that are held for the former period give way by themselves.
    if (!figures.data) figures.reload();
    setSheet('applied');
  }

  return (
    <View style={styles.bar}>
      <Typography variant="body_text_3" style={styles.caption}>
        <Typography variant="body_text_4">{`“${period.trim()}”`}</Typography>
        {` ${rest.trim()}`}
      </Typography>
      <Touchable onPress={() => setSheet('open')} style={styles.filter}>
        <Icon name="filter" size={18} color={colors.primary} />
        <Typography variant="body_text_4" style={styles.label}>
          {t('common/filter')}
        </Typography>
      </Touchable>
      {sheet !== 'closed' && (
        <FilterSheet
          isApplying={sheet === 'applied' && figures.isLoading}
          onApply={apply}
          onClose={() => setSheet('closed')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 16,
    backgroundColor: colors.white,
  },
  caption: { flex: 1, color: colors.mediumBlack },
  filter: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 48,
    paddingHorizontal: 16,
  },
  label: { color: colors.primary },
});
