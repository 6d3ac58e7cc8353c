import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { recordOf } from '@/api/outcome';
import type { TicketStatusFilter } from '@/api/records/support';
import { recordsIn } from '@/api/reply';
import { fetchOpenTicketsNew } from '@/api/support';
import { useIsInView } from '@/behaviour/useIsInView';
import { useOnReturn } from '@/behaviour/useOnReturn';
import { usePaging } from '@/behaviour/usePaging';
import { PagedList } from '@/components/ui/lists/PagedList';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { useHeaderTitle } from '../useHeaderTitle';
import { NoTickets } from './NoTickets';
import { TicketCard } from './TicketCard';
import { TicketFilter } from './TicketFilter';

const PAGE_SIZE = 3;

/** Each row carries the total that its page named: the first row's decides where the list ends. */
async function askTickets(filter: TicketStatusFilter, offset: number) {
  const page = recordOf(await fetchOpenTicketsNew({ limit: PAGE_SIZE, offset, filter }));
  if (offset === 0 && !page.totalCount) throw new Error('The tickets came without their count.');
  return recordsIn(page.list).map((ticket) => ({ ticket, total: Number(page.totalCount?.count) }));
}

export function SupportTickets() {
  const t = useT();
  const { setHeaderOptions } = useAppNavigation();
  const isInView = useIsInView();
  const [filter, setFilter] = useState<TicketStatusFilter>('all');
  const [round, setRound] = useState(0);

  const paging = usePaging({
    askPage: (offset) => askTickets(filter, offset),
    isLast: (page, rows) => page.length === 0 || rows.length >= (rows[0]?.total ?? 0),
    keyOf: ({ ticket }) => String(ticket.ticket_id),
    about: [filter, round],
    follows: ['tickets'],
  });
  useOnReturn(paging.reload);

  function choose(chosen: TicketStatusFilter) {
    setFilter(chosen);
    setRound((count) => count + 1);
  }

  // Leaving the screen closes the menu.
  const showFilter = useEffectEvent(() =>
    setHeaderOptions({
      IsRightIconDropDown: () => (
        <TicketFilter key={String(isInView)} filter={filter} onChoose={choose} />
      ),
    }),
  );
  useEffect(() => showFilter(), [filter, isInView]);
  useHeaderTitle(t('screens/SupportTree/SupportTickets/index/allTickets'));

  return (
    <View style={styles.page}>
      <PagedList
        key={round}
        paging={paging}
        keyExtractor={({ ticket }) => String(ticket.ticket_id)}
        onEndReachedThreshold={0.05}
        empty={<NoTickets filter={filter} />}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <TicketCard ticket={item.ticket} />
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.darkBackground },
  row: { paddingBottom: 8 },
});
