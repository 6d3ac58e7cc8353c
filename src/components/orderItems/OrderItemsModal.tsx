/*
 * Shows a list of items in a bottom sheet, one OrderDetailsCard each, under a title that counts
 * them.
 */
import { ScrollView, StyleSheet } from 'react-native';

import type { SheetItem } from '@/api/records/sheetItem';
import { recordsIn } from '@/api/reply';
import { BottomSheet } from '@/components/ui/modals/BottomSheet';
import { useT } from '@/i18n';

import { OrderDetailsCard } from './OrderDetailsCard';

type Props = {
  visible: boolean;
  setVisible: (visible: boolean) => void;
  data?: SheetItem[] | null;
  user_name?: string | null;
};

/** The items of one customer's cart or order. */
export function OrderItemsModal({ visible, setVisible, data, user_name }: Props) {
  const t = useT();
  const items = recordsIn(data);
  // With no items the title is the bare count, "(0)"; a missing name leaves an empty place in the
  // phrase.
  const whose = items.length ? t('components/PlSubTask/itemsof', { name: user_name ?? '' }) : '';

  return (
    <BottomSheet
      visible={visible}
      title={`${whose}(${items.length})`}
      onClose={() => setVisible(false)}
      closeOnBackdrop={false}
      scrolls={false}
      contentStyle={styles.content}
    >
      <ScrollView showsVerticalScrollIndicator={false} style={styles.list}>
        {items.map((item, index) => (
          <OrderDetailsCard key={index} data={item} />
        ))}
      </ScrollView>
    </BottomSheet>
  );
}

/**
 * The sheet's own scrolling is off, so this height limit is what makes a long list scroll inside
 * it.
 */
const styles = StyleSheet.create({ content: { padding: 0 }, list: { maxHeight: 500 } });
