/*
 * Shows the loaded list with a search, a total and a strip that is told how many are invited. The
 * entries belong to the load handed in; only the search text is kept here. An invitation runs from
 * the row through useInvite and comes back as a change to the held entries, which re-sorts the
 * list without loading it again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Load } from '@/behaviour/useLoad';
import { BannerRoom } from '@/components/cms/Banner/BannerRoom';
import { CmsEntityLoader } from '@/components/cms/CmsEntityLoader';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { SearchBar } from '@/components/ui/forms/SearchBar';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { PagedList } from '@/components/ui/lists/PagedList';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { selectPageEntityId } from '@/store/slices/configReducer';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

import { ContinueStrip } from './ContinueStrip';
import { type InviteListEntry, searchEntries, withInvited } from './inviteList';
import { InviteRow } from './InviteRow';
import { useInvite } from './useInvite';

export function InviteView({ list }: { list: Load<InviteListEntry[]> }) {
  const t = useT();
  // Without data the list counts as empty, so the total reads 0 and the rest of the screen still
  // draws.
  const { data: entries = [], hasFailed, reload, update } = list;
  const bannerId = useAppSelector((state) => selectPageEntityId(state, 'EJ_CMS_3'));
  const [query, setQuery] = useState('');
  // The mark arrives a moment after the press, so it is applied to the entries held by then and
  // not to `entries` of this render, which may lack another mark made in between.
  const invite = useInvite((key) => update((held) => withInvited(held, key)));

  // Meant for a list with no entries at all. When a search merely finds nothing, PagedList gets
  // undefined instead, so the user is not told to start inviting.
  const nobody = (
    <EmptyView
      compact
      title={t('screens/InviteFriendsScreen/shopIsReady')}
      message={t('screens/InviteFriendsScreen/tellNeighbours')}
    />
  );

  // The total and the invited count come from all entries, the rows from the search: with 40
  // entries and 3 matches, the total still says 40.
  return (
    <View style={styles.screen}>
      <ScreenHeader headertitle="Invite Customers" alwaysEnable />
      {!!bannerId && (
        <View style={styles.band}>
          <CmsEntityLoader
            id={bannerId}
            type="BANNER_CAROUSEL"
            isPaddingVertical={false}
            placeholder={<BannerRoom shape={3} />}
          />
        </View>
      )}
      <SearchBar
        query={query}
        handleQueryChange={setQuery}
        placeholder="Customers search karein..."
        shouldShowIcon
        clearSearch
        onPressRightIcon={() => setQuery('')}
        customStyles={styles.search}
      />
      <Typography variant="body_text_4" style={styles.total}>
        {`Total Contacts : ${entries.length}`}
      </Typography>
      <PagedList
        paging={{ rows: searchEntries(entries, query), hasFailed, reload }}
        keyExtractor={({ key }) => key}
        renderItem={({ item }) => <InviteRow entry={item} onInvite={() => invite(item)} />}
        empty={entries.length === 0 ? nobody : undefined}
        keyboardShouldPersistTaps="handled"
      />
      <ContinueStrip invitedCount={entries.filter(({ isInvited }) => isInvited).length} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  band: { maxHeight: normalize(180), overflow: 'hidden' },
  search: { marginHorizontal: 16, marginTop: 8 },
  total: { paddingHorizontal: 16, paddingVertical: 8, color: colors.lightBlack },
});
