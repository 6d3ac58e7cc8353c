/*
 * Shows the live and upcoming contests in one list, with a button that leads to the past ones. The
 * sections in the store are flattened into rows of three kinds, and `ListRow` picks the drawing by
 * kind. `useContestList` asks for the data on opening, and coming back to the screen asks again
 * through the same `reload`.
 */
import { StyleSheet, View } from 'react-native';

import { CONTEST_EVENTS } from '@/analytics/eventGroups';
import type { ContestRecord } from '@/api/records/contest';
import { useOnReturn } from '@/behaviour/useOnReturn';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Icon } from '@/components/ui/icons/Icon';
import { PagedList } from '@/components/ui/lists/PagedList';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { contestActions, liveUpcomingDataSelector } from '@/store/slices/contest';
import type { ContestSection } from '@/store/slices/contestViews';
import { colors } from '@/theme/colors';

import { ContestEmpty } from '../ContestEmpty';
import { ContestPage, ContestSpinner } from '../ContestPage';
import { contestStyles } from '../contestStyles';
import { trackContestEvent } from '../events';
import { ContestCard } from './ContestCard';
import { useContestList } from './useContestList';

/**
 * One flat union in place of nested lists. A card keeps its section because the contest's state is
 * read from there.
 */
type Row =
  | { kind: 'heading'; section: ContestSection }
  | { kind: 'card'; section: ContestSection; contest: ContestRecord }
  | { kind: 'band' };

const ON_AIR =
  'M12 10.5a1.5 1.5 0 1 0 0 3 1.5 1.5 0 0 0 0-3M8 8a5.6 5.6 0 0 0 0 8M16 8a5.6 5.6 0 0 1 0 8M5 5a10 10 0 0 0 0 14M19 5a10 10 0 0 1 0 14';

/**
 * Two sections with two contests and one give six rows: heading, card, card, band, heading, card.
 * The band follows the first section, even when no other comes after it. A section without
 * contests still gets its heading, and no sections at all give no rows, which leaves the list
 * empty.
 */
const rowsOf = (sections: ContestSection[]) =>
  sections.flatMap((section, index): Row[] => [
    { kind: 'heading', section },
    ...section.data.map((contest) => ({ kind: 'card' as const, section, contest })),
    ...(index === 0 ? [{ kind: 'band' as const }] : []),
  ]);

/**
 * The two early returns narrow the row to a heading, so `row.section` can be read below without
 * another check. The section's `type` becomes the card's state, and its `icon` chooses between the
 * two heading icons.
 */
function ListRow({ row }: { row: Row }) {
  if (row.kind === 'band') return <View testID="section-band" style={styles.band} />;
  if (row.kind === 'card') return <ContestCard contest={row.contest} state={row.section.type} />;
  return (
    <View style={[contestStyles.row, styles.heading]}>
      {row.section.icon === 'LIVE' ? (
        <Icon path={ON_AIR} color={colors.primary} />
      ) : (
        <Icon name="clock" color={colors.color_3782A3} />
      )}
      <Typography role="heading" variant="subtitle_16" numberOfLines={1} style={contestStyles.dark}>
        {row.section.title}
      </Typography>
    </View>
  );
}

/**
 * Stands at the right of the page's title, outside the list, so the past contests can be reached
 * while the list is loading, empty or failed.
 */
function PastContestButton() {
  const t = useT();
  const { navigate } = useAppNavigation();

  function open() {
    trackContestEvent(CONTEST_EVENTS.PAST_CONTEST_BUTTON_CLICKED, { screen: 'Contest list page' });
    navigate('PastContest');
  }

  return (
    <Touchable onPress={open} style={styles.button}>
      <Typography variant="body_text_4" style={contestStyles.dark}>
        {t('screens/Contest/pastContest')}
      </Typography>
      <ChevronRightIcon strokeColor={colors.lightBlack} />
    </Touchable>
  );
}

export function PlContest() {
  const t = useT();
  const { data, api } = useAppSelector(liveUpcomingDataSelector);
  // The rows are built anew on each render, which is harmless: the hook hands them on and has no
  // effect that depends on them. The action creator, in contrast, must stay the same between
  // renders, or the request is repeated.
  const paging = useContestList(contestActions.getLiveUpcomingContest.pending, api, rowsOf(data));
  // New results may be out, and an upcoming contest may have begun.
  useOnReturn(() => paging.reload?.());

  // The kind is also given as the item type, so that a recycling list reuses a view for a row of
  // the same kind. The index in the key tells rows of one kind apart.
  return (
    <ContestPage title={t('screens/Contest/Contest')} right={<PastContestButton />}>
      <PagedList
        paging={paging}
        keyExtractor={({ kind }, index) => `${kind}-${index}`}
        getItemType={({ kind }) => kind}
        renderItem={({ item }) => <ListRow row={item} />}
        placeholder={<ContestSpinner />}
        empty={<ContestEmpty text="noContest" />}
        showsVerticalScrollIndicator={false}
      />
    </ContestPage>
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: 16, paddingVertical: 8 },
  band: { height: 8, marginVertical: 8, backgroundColor: colors.searchBg },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 38,
    paddingLeft: 14,
    paddingRight: 8,
    borderWidth: 1,
    borderColor: colors.silver,
    borderRadius: 19,
  },
});
