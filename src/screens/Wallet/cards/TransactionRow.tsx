import type { WalletTransaction } from '@/api/records/wallet';
import { useOpenOrder } from '@/components/orders/useOpenOrder';

import { figuresOf } from './figures';
import { type CardLook, TransactionCard } from './TransactionCard';
import { WithdrawalCard } from './WithdrawalCard';

type Props = Omit<CardLook, 'typeHi'> & {
  transaction: WalletTransaction;
  /** By status key, in place of the service's own wording. */
  statusTexts?: ReadonlyMap<unknown, string>;
};

/** Turns a transaction into its card. One without a type has none. */
export function TransactionRow({ transaction, statusTexts, ...given }: Props) {
  const openOrder = useOpenOrder();
  const { id, type, typeHi, date, amount, order_id, status: statusKey } = transaction;
  const status = statusTexts ? statusTexts.get(statusKey) : transaction.statusHi;
  const look = { ...given, typeHi };

  if (!type) return null;
  if (type === 'withdrawal') {
    return (
      <WithdrawalCard
        // Rows are recycled: the open details of one withdrawal must not pass to another.
        key={id ?? `${date} ${amount}`}
        {...look}
        withdrawal={transaction}
        status={status}
        statusKey={statusKey}
      />
    );
  }
  const credit = { date, status, statusKey };
  if (type !== 'commission-credit') {
    return (
      <TransactionCard
        {...look}
        otherCommissionsData={{ ...credit, title: transaction.reason, commission: amount }}
      />
    );
  }
  return (
    <TransactionCard
      {...look}
      orderCommissionData={{
        ...credit,
        username: transaction.customer_name,
        orderNumber: order_id,
        isDeliveredByPZO: transaction.is_delivered_by_pzo,
      }}
      secondaryStatsData={figuresOf(transaction.data)}
      handlePress={() => openOrder(order_id)}
    />
  );
}
