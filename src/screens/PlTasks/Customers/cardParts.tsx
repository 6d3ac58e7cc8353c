import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { PL_TASKS_EVENTS } from '@/analytics/eventGroups';
import { type Amount, wholeRupees } from '@/api/records/money';
import type { SheetItem } from '@/api/records/sheetItem';
import type { SubTaskRecord } from '@/api/records/task';
import { OrderItemsModal } from '@/components/orderItems/OrderItemsModal';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { NewCustomerRibbon } from '@/components/ui/icons/NewCustomerRibbon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { SUB_TASK_PAGE } from '../marking';
import { taskStyles } from '../taskStyles';
import { eventFieldsOf, tagOf } from './customerTask';

type Lit = { isActive: boolean };

export function NewCustomerTag({ isActive }: Lit) {
  const t = useT();
  return (
    <View style={[styles.tag, !isActive && styles.dimmed]}>
      <NewCustomerRibbon word={t('components/PlSubTask/new')} />
    </View>
  );
}

export function Strip({ isActive, children }: PropsWithChildren<Lit>) {
  return (
    <View style={[taskStyles.row, styles.strip, !isActive && styles.greyStrip]}>{children}</View>
  );
}

function Labelled({ label, children }: PropsWithChildren<{ label: string }>) {
  return (
    <View>
      <Typography variant="caption_2" style={taskStyles.faded}>
        {label}
      </Typography>
      {children}
    </View>
  );
}

export const LabelledSum = ({ label, amount }: { label: string; amount?: Amount | null }) => (
  <Labelled label={label}>
    <Typography variant="subtitle_16">{wholeRupees(amount)}</Typography>
  </Labelled>
);

export function Coupon({ title, code, isActive }: Lit & { title?: string | null; code: string }) {
  const t = useT();
  return (
    <Labelled label={t('components/PlSubTask/coupon')}>
      <View style={[styles.coupon, !isActive && styles.greyCoupon]}>
        <Typography variant="caption_1" numberOfLines={1} style={taskStyles.white}>
          {[title, code].filter(Boolean).join(' | ')}
        </Typography>
      </View>
    </Labelled>
  );
}

export const OffersRow = ({ children }: PropsWithChildren) => (
  <View style={styles.offers}>{children}</View>
);

type ItemsProps = Lit & {
  task: SubTaskRecord;
  items: SheetItem[];
  taskType: string;
  value: number | '';
};

/** The number of items, which opens their list. */
export function ItemsControl({ task, items, taskType, value, isActive }: ItemsProps) {
  const t = useT();
  const [isOpen, setOpen] = useState(false);

  function open() {
    setOpen(true);
    trackEvent(PL_TASKS_EVENTS.CX_CART_VIEWED, {
      ...eventFieldsOf(task, taskType),
      screen: SUB_TASK_PAGE,
      cart_value: value,
      coupon_code: task.coupon?.coupon ?? '',
      cashback: task.cashback_amount ?? '',
      tag: tagOf(task),
    });
  }

  return (
    <>
      <Touchable disabled={!isActive} onPress={open} style={styles.items}>
        <Typography variant="body_text_4">{`${items.length}${t('components/PlSubTask/items')}`}</Typography>
        {isActive && <Icon name="chevronRight" size={16} />}
      </Touchable>
      <OrderItemsModal
        visible={isOpen}
        setVisible={setOpen}
        data={items}
        user_name={task.user_name}
      />
    </>
  );
}

const styles = StyleSheet.create({
  tag: { position: 'absolute', top: 0, left: 0, width: 44, height: 44, pointerEvents: 'none' },
  dimmed: { opacity: 0.4 },
  strip: {
    minHeight: 56,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: colors.veryLightOrange_rgb,
  },
  greyStrip: { backgroundColor: colors.shadowLighter },
  offers: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 40,
    rowGap: 8,
    paddingHorizontal: 12,
  },
  coupon: {
    maxWidth: 240,
    marginTop: 2,
    paddingHorizontal: 10,
    borderRadius: 4,
    backgroundColor: colors.plain_green,
  },
  greyCoupon: { backgroundColor: colors.lightBlack },
  items: { flexDirection: 'row', alignItems: 'center', height: 44, marginLeft: 'auto' },
});
