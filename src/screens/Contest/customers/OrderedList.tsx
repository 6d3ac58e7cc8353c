import { useState } from 'react';

import type { ContestCustomer } from '@/api/records/contest';
import type { Id } from '@/api/reply';
import { PagedList } from '@/components/ui/lists/PagedList';
import { useT } from '@/i18n';
import { useRouteParams } from '@/routes/useAppNavigation';

import { ContestEmpty } from '../ContestEmpty';
import { ContestPage, ContestSpinner } from '../ContestPage';
import { ItemsSheet } from './cardParts';
import { ContestOrderedCard } from './ContestOrderedCard';
import { useCustomerPages } from './useCustomerPages';

function Ordered({ contest_id, total }: { contest_id: Id; total: number }) {
  const t = useT();
  const paging = useCustomerPages('contestCxOrdered', contest_id, { total });
  const [selectedCustomer, select] = useState<ContestCustomer>();

  return (
    <ContestPage title={t('screens/Contest/ordered')}>
      <PagedList
        paging={paging}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <ContestOrderedCard customer={item} onPressOrder={select} />}
        placeholder={<ContestSpinner />}
        empty={<ContestEmpty text="orderedEmptyList" />}
      />
      <ItemsSheet customer={selectedCustomer} onClose={() => select(undefined)} />
    </ContestPage>
  );
}

export function OrderedList() {
  const { contest_id = 0, orderedCx } = useRouteParams<'OrderedList'>();
  return <Ordered key={contest_id} contest_id={contest_id} total={Number(orderedCx) || 0} />;
}
