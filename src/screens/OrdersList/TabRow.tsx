import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';
import { fontFamily } from '@/theme/typography';

import { OrdersListTexts } from './hindi';

const TABS = [
  ['orders', OrdersListTexts.orders],
  ['returns', OrdersListTexts.returns],
] as const;

export type Tab = (typeof TABS)[number][0];

export function TabRow({ selected, onSelect }: { selected: Tab; onSelect: (tab: Tab) => void }) {
  return (
    <View role="tablist" style={styles.row}>
      {TABS.map(([tab, label]) => (
        <Touchable
          key={tab}
          role="tab"
          aria-selected={tab === selected}
          style={[styles.half, tab === selected && styles.selectedHalf]}
          onPress={() => onSelect(tab)}
        >
          <Typography variant="body_text_1" style={tab === selected && styles.selectedLabel}>
            {label}
          </Typography>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', backgroundColor: colors.white },
  half: {
    flex: 1,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.lighterBlack,
  },
  selectedHalf: { borderBottomWidth: 2, borderBottomColor: colors.primary },
  selectedLabel: {
    fontFamily: fontFamily.semiBold,
    fontSize: normalize(16.5),
    color: colors.primary,
  },
});
