/*
 * Lists the requests page by page under their section headings, with a summary on top. The loaded
 * pages are held whole, and their sections are turned into rows only for the list; the first
 * page's meta supplies the texts for the entire screen. The summary comes from the store and is
 * asked for again here. Cards hand their answers to `useAnswering`, whose sheet and overlay are
 * drawn last, over the list.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { PZO_CX_SCREEN } from '@/analytics/eventGroups';
import { getPzoCx } from '@/api/customers';
import { recordOf } from '@/api/outcome';
import type { PzoCxListMeta, PzoCxRequestPage } from '@/api/records/customerRequest';
import { useLoad } from '@/behaviour/useLoad';
import { usePaging } from '@/behaviour/usePaging';
import { CmsEntityLoader } from '@/components/cms/CmsEntityLoader';
import { ListingHeader } from '@/components/cms/ListingHeader/ListingHeader';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { PagedList } from '@/components/ui/lists/PagedList';
import { BottomSheet } from '@/components/ui/modals/BottomSheet';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { useAppSelector } from '@/store/hooks';
import { selectPzoCxSummary } from '@/store/slices/configReducer';
import { colors } from '@/theme/colors';

import { AnswerDialogs } from './AnswerDialogs';
import { PzoCxRequestCard } from './Card/PzoCxRequestCard';
import { NEW_BAND } from './Ground';
import { PzoCxTexts } from './hindi';
import { type RequestRow, requestRows } from './requestRows';
import { refreshSummary } from './summary';
import { SummaryHeader } from './SummaryHeader';
import { useAnswering } from './useAnswering';

/**
 * Shown in the details sheet when the meta names no page of its own.
 */
const DETAILS_PAGE = '40311';

/** The paging holds whole pages: each names the key of the next. */
const useRequestPages = () =>
  usePaging<PzoCxRequestPage>({
    // The offset is of no use here: the key comes from the last page held, and is undefined for
    // the first. The reply is wrapped in an array because one page is one row to the paging.
    askPage: async (_offset, held) => [recordOf(await getPzoCx(held.at(-1)?.lastKey))],
    // A page without a `lastKey` ends the list, since there would be nothing to ask the next one
    // with.
    isLast: ([page]) => !page?.lastKey,
    follows: ['customers'],
  });

/**
 * Headings and requests stand in one list, so each kind takes its key from its own record.
 */
const keyOf = (row: RequestRow) =>
  String(row.kind === 'heading' ? row.section.key : row.request.user_id);

/**
 * An empty text in the meta also falls back to the built-in one; without a picture the view has
 * its icon.
 */
function NoRequests({ meta }: { meta: PzoCxListMeta }) {
  const uri = meta.no_result_img;
  return (
    <EmptyView
      icon="users"
      picture={uri ? <CachedImage source={{ uri }} style={styles.picture} /> : undefined}
      title={meta.empty_list_head_text || PzoCxTexts.noNewRequest}
      message={meta.empty_list_info || PzoCxTexts.weWillSendList}
    />
  );
}

/** Every request of the people nearby, by section. */
export function PzoCx() {
  const summary = useAppSelector(selectPzoCxSummary);
  const pages = useRequestPages();
  const answering = useAnswering({ screenName: 'request page' });
  const [showsDetails, setShowsDetails] = useState(false);
  // Empty until the first page is there, so the texts below can fall back without checks for a
  // missing meta.
  const meta = pages.rows[0]?.meta ?? {};
  const hasOnlyRejected = summary.status === 'ONLY_REJECTED_REQUESTS';

  useEffect(() => {
    trackEvent(PZO_CX_SCREEN.SCREEN_LANDED);
  }, []);
  // The held one tells the time that was left when Home asked.
  useLoad(refreshSummary, [], { follows: ['customers'] });

  // The section is taken off first because both kinds need it: the heading for its title, the card
  // for its band and buttons. New requests have the same band colour behind the heading and the
  // cards, so they read as one block.
  const draw = ({ section, ...row }: RequestRow) =>
    'request' in row ? (
      <PzoCxRequestCard item={row.request} section={section} metaData={meta} {...answering.card} />
    ) : (
      <Typography
        role="heading"
        variant="subtitle_16"
        numberOfLines={1}
        style={[styles.heading, section.key === 'newRequests' && styles.new]}
      >
        {section.section}
      </Typography>
    );

  // The list gets the paging with its rows replaced by headings and requests, while `pages.rows`
  // still counts pages. The header waits for the first page, so an empty list shows only its own
  // message.
  return (
    <View style={styles.screen}>
      <ListingHeader
        title={hasOnlyRejected ? PzoCxTexts.rejectedCustomersList : PzoCxTexts.newCustomersList}
        showSearch={false}
        showWhatsappLogo={false}
      />
      <PagedList
        paging={{ ...pages, rows: requestRows(pages.rows) }}
        keyExtractor={keyOf}
        getItemType={({ kind }: RequestRow) => kind}
        contentContainerStyle={styles.rows}
        ListHeaderComponent={
          pages.rows.length > 0 ? (
            <SummaryHeader summary={summary} onKnowAll={() => setShowsDetails(true)} />
          ) : null
        }
        empty={<NoRequests meta={meta} />}
        renderItem={({ item }) => draw(item)}
      />
      <BottomSheet
        closeOnDrag
        visible={showsDetails}
        title={meta.all_info_title || PzoCxTexts.knowAll}
        dimColor="rgba(0, 0, 0, 0.6)"
        style={styles.details}
        contentStyle={styles.detailsPage}
        onClose={() => setShowsDetails(false)}
      >
        <CmsEntityLoader
          fillsScreen
          isPaddingVertical
          id={meta.all_info_content_cms ?? DETAILS_PAGE}
          type="PAGE"
        />
      </BottomSheet>
      <AnswerDialogs answering={answering} meta={meta} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.primaryBg },
  rows: { paddingBottom: 24 },
  heading: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 4 },
  new: { backgroundColor: NEW_BAND },
  picture: { width: 120, height: 120, marginBottom: 12 },
  details: { height: 350 },
  detailsPage: { padding: 0, borderTopWidth: 1, borderTopColor: colors.lighterBlack },
});
