/*
 * Lists the abandoned carts, one card for each, with the cart's value, its items and any offers.
 * The store's reply gives pairs of an ID and the lines of that cart, and the first line speaks for
 * the customer. A cart whose goal is reached becomes a notification; the others get a card to call
 * or write from. The shared customer card does the contacting and marking, and this page adds the
 * content and the message.
 */
import { roundToPaise, wholeRupees } from '@/api/records/money';
import { ABANDONED_CART, type SubTaskGroup } from '@/api/records/task';
import { listOf } from '@/api/reply';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { loadedRecord } from '@/store/entities';
import { useAppSelector } from '@/store/hooks';
import { selectAbandonedCartData } from '@/store/slices/plTask';
import { colors } from '@/theme/colors';

import { SubTaskPage } from '../SubTask/SubTaskPage';
import { Coupon, ItemsControl, LabelledSum, OffersRow, Strip } from './cardParts';
import { isActive, messageTo, wholeSumOf } from './customerTask';
import { CustomerTaskCard } from './CustomerTaskCard';
import { NotificationCard } from './NotificationCard';
import { SubTaskThanksModal } from './SubTaskThanksModal';
import { useKeptPlaces } from './useKeptPlaces';

const TASK_TYPE = 'Abandoned Cart';

function CartAbandonedCard({
  lines,
  appLink,
}: {
  /**
   * Holds at least one line: the first is read without a check.
   */
  lines: SubTaskGroup[1];
  appLink?: string | null;
}) {
  const t = useT();
  const [task] = lines;
  const { cashback_amount: cashback, coupon } = task;
  const isLit = isActive(task);
  // Price and quantity are turned into numbers, and each line is rounded to paise before it is
  // added. A price of '99.90' and a quantity of '2' give 199.80 for the line, not the joined or
  // drifting result of raw values.
  const value = wholeSumOf(lines, ({ price, quantity }) =>
    roundToPaise(Number(price) * Number(quantity)),
  );

  return (
    <CustomerTaskCard
      subtype={ABANDONED_CART}
      task={task}
      writeMessage={() => messageTo(task, task.whatsAppTemplate, appLink)}
    >
      <Strip isActive={isLit}>
        <Icon
          name="cart"
          size={22}
          color={isLit ? colors.internationalOrange : colors.lightBlack}
        />
        <Typography variant="body_text_3">
          {`${t('components/PlSubTask/cartvalue')} : `}
          <Typography variant="body_text_2">{wholeRupees(value)}</Typography>
        </Typography>
        <ItemsControl
          task={task}
          items={lines}
          taskType={TASK_TYPE}
          value={value || ''}
          isActive={isLit}
        />
      </Strip>
      {!!(cashback || coupon?.coupon) && (
        <OffersRow>
          {!!cashback && (
            <LabelledSum label={t('components/PlSubTask/walletcashback')} amount={cashback} />
          )}
          {!!coupon?.coupon && (
            <Coupon title={coupon.title} code={coupon.coupon} isActive={isLit} />
          )}
        </OffersRow>
      )}
    </CustomerTaskCard>
  );
}

export function CartAbandonedScreen() {
  // Until a reply has loaded there is no record, and the empty object leaves both fields
  // undefined.
  const { tasks, app_link } = loadedRecord(useAppSelector(selectAbandonedCartData)) ?? {};
  // The ID names a cart here and as the React key, so a card keeps its state when the list is
  // loaded again.
  const carts = useKeptPlaces(listOf(tasks), ([id]) => id);
  // The goal is read from the first line alone. When it turns true, the card and its open feedback
  // sheet give way to the notification.
  return (
    <SubTaskPage subtype={ABANDONED_CART}>
      {carts.map(([id, lines]) =>
        lines[0].goal_achieved ? (
          <NotificationCard key={id} task={lines[0]} task_type={TASK_TYPE} />
        ) : (
          <CartAbandonedCard key={id} lines={lines} appLink={app_link} />
        ),
      )}
      <SubTaskThanksModal subtype={ABANDONED_CART} />
    </SubTaskPage>
  );
}
