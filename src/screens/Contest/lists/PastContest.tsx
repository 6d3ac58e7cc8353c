/*
 * Shows the contests that are over, as cards in a paged list. The rows come from the store, while
 * `useContestList` sends the request and tells the list whether it is loading or has failed.
 */
import { PagedList } from '@/components/ui/lists/PagedList';
import { useT } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { contestActions, pastContestSelector } from '@/store/slices/contest';

import { ContestEmpty } from '../ContestEmpty';
import { ContestPage, ContestSpinner } from '../ContestPage';
import { ContestCard } from './ContestCard';
import { useContestList } from './useContestList';

export function PastContest() {
  const t = useT();
  const { data, api } = useAppSelector(pastContestSelector);
  // Pass the action creator itself. The hook's effect depends on it, so an inline arrow, new on
  // each render, would send the request again after each one.
  const paging = useContestList(contestActions.getPastContest.pending, api, data);

  return (
    <ContestPage title={t('screens/Contest/pastContest')}>
      <PagedList
        paging={paging}
        keyExtractor={({ id }, index) => `${id}-${index}`}
        renderItem={({ item }) => <ContestCard contest={item} state="Past" />}
        placeholder={<ContestSpinner />}
        empty={<ContestEmpty text="noPastContest" />}
        showsVerticalScrollIndicator={false}
      />
    </ContestPage>
  );
}
