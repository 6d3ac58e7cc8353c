import { useState } from 'react';

import { recordOf } from '@/api/outcome';
import { recordsIn } from '@/api/reply';
import { getPassbookTransactions } from '@/api/wallet';
import { LoadingView } from '@/components/ui/feedback/LoadingView';
import { useT } from '@/i18n';
import { useRouteParams } from '@/routes/useAppNavigation';

import { cardStyles } from '../cards/cardStyles';
import { WalletTexts } from '../hindi';
import { TransactionList } from './TransactionList';
import { useTransactionPages } from './useTransactionPages';

const passbookStatusTexts = new Map(Object.entries(WalletTexts.passbookStatuses));

const CARD = {
  shouldShowPassbookType: true,
  statusTexts: passbookStatusTexts,
  containerStyle: cardStyles.raised,
};

export function Passbook() {
  const t = useT();
  const { wt_ids } = useRouteParams<'Passbook'>();
  const pages = useTransactionPages(async (query) => {
    const { data, count } = recordOf(await getPassbookTransactions({ ...query, wt_ids }));
    return { transactions: recordsIn(data), count };
  }, wt_ids);

  // Once the filter is there, a sheet can be open over it.
  const [isOpening, setIsOpening] = useState(true);
  if (isOpening && !pages.paging.isLoading) setIsOpening(false);
  if (isOpening) return <LoadingView />;
  return (
    <TransactionList
      title={t('screens/Passbook/View/index/yourPassbook')}
      pages={pages}
      card={CARD}
      empty={{
        icon: 'wallet',
        message: t('screens/Passbook/View/index/noTransactionAtSelectedTime'),
      }}
    />
  );
}
