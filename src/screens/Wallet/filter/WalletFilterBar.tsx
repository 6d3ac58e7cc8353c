import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { selectWalletSummary } from '@/store/slices/wallet';
import { colors } from '@/theme/colors';

import type { DateRange } from '../period';
import { FilterSheet } from './FilterSheet';

/** Names the period of the stored summary, and lets the leader choose another. */
export function WalletFilterBar({ onApplyFilter }: { onApplyFilter?: (range: DateRange) => void }) {
  const t = useT();
  const [visible, setVisible] = useState(false);
  const caption = String(useAppSelector(selectWalletSummary)?.appliedFilter ?? '');
  const [period = '', rest = ''] = caption.split('"').filter(Boolean);

  return (
    <View style={styles.bar}>
      <Typography variant="body_text_3" style={styles.caption}>
        <Typography variant="body_text_4">{`“${period.trim()}”`}</Typography>
        {` ${rest.trim()}`}
      </Typography>
      <Touchable onPress={() => setVisible(true)} style={styles.filter}>
        <Icon name="filter" size={18} color={colors.primary} />
        <Typography variant="body_text_4" style={styles.label}>
          {t('common/filter')}
        </Typography>
      </Touchable>
      {visible && <FilterSheet onClose={() => setVisible(false)} onApplyFilter={onApplyFilter} />}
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
