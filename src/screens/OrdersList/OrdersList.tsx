import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PickupResultAlert } from '@/components/orders/PickupResultAlert';
import { SearchBar } from '@/components/ui/forms/SearchBar';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { OrdersTab } from './OrdersTab';
import { ReturnsTab } from './ReturnsTab';
import { type Tab, TabRow } from './TabRow';

export function OrdersList() {
  const t = useT();
  const [text, setText] = useState('');
  const [tab, setTab] = useState<Tab>('orders');
  const ShownTab = tab === 'orders' ? OrdersTab : ReturnsTab;
  const clearSearch = () => setText('');

  return (
    <View style={styles.screen}>
      <PickupResultAlert />
      <SearchBar
        backBtn
        shouldShowIcon
        clearSearch
        query={text}
        handleQueryChange={setText}
        onPressRightIcon={clearSearch}
        placeholder={t('screens/OrdersList/index/searchOrders')}
        customStyles={styles.header}
      />
      <TabRow selected={tab} onSelect={setTab} />
      <ShownTab text={text} setText={setText} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.lineColor },
  header: { paddingVertical: 11, paddingLeft: 4, paddingRight: 16, backgroundColor: colors.white },
});
