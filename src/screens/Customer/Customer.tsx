/*
 * Draws one searchable list of customers and phone book contacts and passes the presses on its
 * rows to `useChoice`. The people come from `useCustomerList`; `searchList` narrows them,
 * `listRows` turns them into a flat array of tagged rows, and `drawRow` picks the component by
 * `kind`. The list hook also gives `noteCustomer`, which the choice hook takes, so the list has to
 * be set up first.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useDebounce } from '@/behaviour/useDebounce';
import { isSamePerson, searchList, SECTION_TITLES } from '@/components/customers/customerList';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { LoadingOverlay } from '@/components/ui/feedback/LoadingOverlay';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { AboveKeyboard } from '@/components/ui/forms/AboveKeyboard';
import { SearchBar } from '@/components/ui/forms/SearchBar';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { PagedList } from '@/components/ui/lists/PagedList';
import { TestIds } from '@/components/ui/TestIds';
import { useT } from '@/i18n';
import { useRouteParams } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectIsSuspended, selectUser } from '@/store/slices/auth';
import { selectSelectedContact } from '@/store/slices/customer';
import { colors } from '@/theme/colors';

import { AapkeContactsHeader } from './AapkeContactsHeader';
import { AddCustomerButton } from './AddCustomerButton';
import { BottomStrip } from './BottomStrip';
import { CustomerRow } from './CustomerRow';
import { LabelledLoader } from './LabelledLoader';
import { type ListRow, listRows } from './listRows';
import { useChoice } from './useChoice';
import { useCustomerList } from './useCustomerList';

/**
 * Letters that follow each other faster than this are filtered for once, after the last of them.
 */
const SEARCH_DELAY_MS = 100;

/** Chooses whom the next order is for or, with `fromCustomer`, makes a contact a customer. */
export function Customer() {
  const t = useT();
  // Any text counts, "false" too.
  const isAdding = !!useRouteParams<'Customer'>().fromCustomer;
  // The fallback keeps a missing number from being drawn as '+91 - undefined' in the leader's own
  // row.
  const ownPhone = useAppSelector((state) => selectUser(state).phone_number) ?? '';
  const isSuspended = useAppSelector(selectIsSuspended);
  const chosen = useAppSelector(selectSelectedContact);
  const [query, setQuery] = useState('');
  const searched = useDebounce(query, SEARCH_DELAY_MS);
  const { list, customersState, updateContacts, refreshCustomers, ...people } = useCustomerList();
  const { isWaiting, pressSelf, pressCustomer, pressContact } = useChoice(people.noteCustomer);

  // The people are filtered by the delayed text, but `isSearching` follows the live one, so the
  // leader's own row goes with the first letter and the names narrow a moment later.
  // `lacksCustomers` looks at the list before the search: a search without hits brings up no
  // spinner, and customers already listed stay in view when a refresh fails.
  const rows = listRows(searchList(list, searched), {
    isAdding,
    isSearching: query !== '',
    lacksCustomers: list.customers.length === 0 && customersState !== 'loaded',
  });

  // Each return narrows the type of `row`. After the three checks only 'person' is left, which is
  // why `row.person` can be read without a further test.
  function drawRow({ item: row }: { item: ListRow }) {
    if (row.kind === 'awaited') {
      if (customersState === 'failed') return <FailedLoad compact onRetry={refreshCustomers} />;
      return <Spinner size="small" style={styles.spinner} />;
    }
    if (row.kind === 'self') {
      const user_name = t('screens/Customer/Customer/forYourself');
      const self = { user_name, user_phone: `+91 - ${ownPhone}` };
      return <CustomerRow data={self} disabled={isSuspended} orderClick={pressSelf} />;
    }
    if (row.kind === 'header') {
      // Only the contacts are updated by hand, so the header of the customers gets no handler.
      const onUpdate = row.section === 'contacts' ? updateContacts : undefined;
      return <AapkeContactsHeader title={t(SECTION_TITLES[row.section])} onUpdate={onUpdate} />;
    }
    // A contact with `saved` set still stands among the contacts but is treated as a customer:
    // without the phone book icon, open to being marked as chosen, and with its press going to
    // `pressCustomer`. Sent to `pressContact`, they would be handled as someone not yet a
    // customer.
    const isContact = row.section === 'contacts' && !row.person.saved;
    return (
      <CustomerRow
        data={row.person}
        showIcon={isContact}
        isAdding={isAdding}
        isChosen={!isContact && !!chosen && isSamePerson(row.person, chosen)}
        disabled={isSuspended}
        orderClick={() => (isContact ? pressContact : pressCustomer)(row.person)}
      />
    );
  }

  return (
    <AboveKeyboard testID={TestIds.Customer_Select_Kare_Screen} style={styles.screen}>
      <LoadingOverlay loading={isWaiting} />
      <LabelledLoader
        visible={people.isUpdating}
        label={t('screens/Customer/Customer/updatingCustomerList')}
      />
      <ScreenHeader
        headertitle={t('screens/Customer/Customer/selectCustomer')}
        rightComponent={<AddCustomerButton />}
      />
      <SearchBar
        query={query}
        handleQueryChange={setQuery}
        placeholder={t('screens/Customer/Customer/searchCustomer')}
        shouldShowIcon
        clearSearch
        onPressRightIcon={() => setQuery('')}
        customStyles={styles.search}
      />
      <PagedList
        paging={{ rows }}
        keyExtractor={({ key }) => key}
        getItemType={({ kind }) => kind}
        renderItem={drawRow}
        keyboardShouldPersistTaps="handled"
      />
      {!people.mayReadContacts && (
        <BottomStrip
          title={t('screens/Customer/Customer/addCustomerFromContacts')}
          onPress={updateContacts}
        />
      )}
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  search: { marginHorizontal: 16, marginVertical: 12 },
  spinner: { margin: 24 },
});
