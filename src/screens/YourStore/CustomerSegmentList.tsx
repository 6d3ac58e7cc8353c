/*
 * Shows one segment, chosen by the route's cohort_id: a header with its figures, then a searchable
 * list or a message that it is empty. Segment starts two loads for the same id, the segment's
 * record and the paged customers, and the size in the record decides which body is drawn. Without
 * an id the not-found page is shown and neither load begins.
 */
import { StyleSheet, View } from 'react-native';

import { getCohortById } from '@/api/customers';
import { recordOf } from '@/api/outcome';
import { sizeOfCohort } from '@/api/records/customer';
import { useLoad } from '@/behaviour/useLoad';
import { useOnReturn } from '@/behaviour/useOnReturn';
import { PageNotFound } from '@/components/pageNotFound/PageNotFound';
import { Loaded } from '@/components/ui/feedback/Loaded';
import { SearchBar } from '@/components/ui/forms/SearchBar';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { useT } from '@/i18n';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { CustomerRows } from './CustomerRows';
import { NoCustomers } from './NoCustomers';
import { SegmentHeader } from './SegmentHeader';
import { useCustomerSearch } from './useCustomerSearch';

/**
 * Leads from a segment's id to the last part of a translation key; "churning" and "inactive" share
 * one text. An id that is not listed gets no message.
 */
const EMPTY_TEXTS = new Map<string, 'new' | 'champs' | 'inactive'>([
  ['new', 'new'],
  ['champs', 'champs'],
  ['churning', 'inactive'],
  ['inactive', 'inactive'],
]);

function EmptySegment({ cohortId }: { cohortId: string }) {
  const t = useT();
  const { navigate } = useAppNavigation();
  // Undefined for an unlisted id. The check on it below keeps a key ending in "undefined" from
  // being looked up.
  const text = EMPTY_TEXTS.get(cohortId);
  // Built for any segment but handed on for "new" alone, so the other empty segments show no
  // button.
  const add = {
    label: t('screens/YourStore/CustomerSegmentList/addCustomer'),
    onPress: () => navigate('Customer', { fromCustomer: true }),
  };
  return (
    <NoCustomers
      message={text && t(`screens/YourStore/CustomerSegmentList/${text}`)}
      add={cohortId === 'new' ? add : undefined}
    />
  );
}

function Segment({ cohortId }: { cohortId: string }) {
  const t = useT();
  const { paging, bar } = useCustomerSearch(cohortId);
  const segment = useLoad(async () => ({ data: recordOf(await getCohortById(cohortId)) }));
  // Its figures would go on counting a customer who was deleted meanwhile.
  useOnReturn(segment.reload);

  // SegmentHeader brings the title and the way back, but it needs a loaded record. After a failed
  // load the plain ScreenHeader takes its place.
  return (
    <View style={styles.screen}>
      {segment.hasFailed && (
        <ScreenHeader headertitle={t('screens/YourStore/CustomerSegmentList/customers')} />
      )}
      <Loaded load={segment}>
        {(cohort) => (
          <>
            <SegmentHeader cohort={cohort} />
            {sizeOfCohort(cohort) === 0 ? (
              <EmptySegment cohortId={cohortId} />
            ) : (
              <>
                <SearchBar
                  {...bar}
                  shouldShowIcon
                  placeholder={t('screens/YourStore/CustomerSegmentList/searchCustomer')}
                  customStyles={styles.search}
                />
                <CustomerRows paging={paging} keyedBy="id" />
              </>
            )}
          </>
        )}
      </Loaded>
    </View>
  );
}

export function CustomerSegmentList() {
  const { cohort_id } = useRouteParams<'CustomerSegmentList'>();
  // The key mounts a fresh Segment when the id changes. Without it, the search text and the loaded
  // figures of the former segment would be kept in state under the new id.
  return cohort_id ? <Segment key={cohort_id} cohortId={cohort_id} /> : <PageNotFound />;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  search: { marginHorizontal: 16, marginVertical: 12 },
});
