/*
 * Lists a marking screen's customers under section headers and asks before a mark where the flow
 * wants it. rowsOf flattens the page into one run of headers and cards, and renderCard leaves the
 * look of a card to the screen. Loading and failure come from useDoorWork. The popup hangs on the
 * flow alone: pendingAction opens it, and confirm or closePopup takes the answer.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import type { RrdCustomer, RrdPage, RrdSection } from '@/api/records/delivery';
import { recordsIn } from '@/api/reply';
import { useDoorWork } from '@/components/deliveries/useDoorWork';
import { ServiceQuestion } from '@/components/orders/ServiceQuestion';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { PagedList } from '@/components/ui/lists/PagedList';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { RrdInfoCarousel } from './parts/RrdInfoCarousel';
import { SectionStatusIcon } from './parts/SectionStatusIcon';
import type { MarkingFlow } from './useMarkingFlow';

/**
 * The order here is the order on the screen. Each name is also a key of the page and of tasksCount
 * and the end of a translation path, so a change must reach all of them.
 */
const SECTIONS: RrdSection[] = ['delayedCustomers', 'customers', 'completedCustomers'];

/** Without a customer, the section's header. */
type Row = { key: string; section: RrdSection; customer?: RrdCustomer };

/**
 * Two delayed customers with the ids 4 and 6, and nobody else, give three rows:
 * 'delayedCustomers', 'delayedCustomers-4' and 'delayedCustomers-6'.
 */
const rowsOf = (page: RrdPage) =>
  SECTIONS.flatMap((section): Row[] => {
    // The section is in the key so that a customer who stands in two sections still gives two
    // different keys.
    const cards = recordsIn(page[section]).map((customer) => ({
      key: `${section}-${customer.user_id}`,
      section,
      customer,
    }));
    // A section without customers loses its header too, so a page without any gives no rows and
    // the list can show its empty view.
    return cards.length > 0 ? [{ key: section, section }, ...cards] : [];
  });

type Props = {
  screen: 'DeliveryReturn' | 'Refund';
  page: RrdPage;
  flow: MarkingFlow;
  renderCard: (customer: RrdCustomer, section: RrdSection) => ReactElement;
};

/** A marking screen's customers, section by section, and the popup that confirms a mark. */
export function MarkingList({ screen, page, flow, renderCard }: Props) {
  const t = useT();
  const { load, reload } = useDoorWork();
  // Only before the first page may loading or a failure take the place of the list. Later the
  // customers stay in sight during a reload, and a failure is told in a compact strip below them.
  const hasNeverCome = Object.keys(page).length === 0;
  const popup = flow.pendingAction && page.popups?.[flow.pendingAction];

  const renderHeader = (section: RrdSection) => (
    <View style={styles.header}>
      <SectionStatusIcon section={section} />
      <Typography role="heading" variant="subtitle_16" style={styles.title}>
        {t(`screens/RRD/${screen}/${section}`, { count: page.tasksCount?.[section] ?? 0 })}
      </Typography>
    </View>
  );

  return (
    <>
      <PagedList
        paging={{
          rows: rowsOf(page),
          isLoading: hasNeverCome && (load === 'unasked' || load === 'asking'),
          hasFailed: hasNeverCome && load === 'failed',
          reload,
        }}
        keyExtractor={({ key }) => key}
        getItemType={({ customer }) => (customer ? 'card' : 'header')}
        renderItem={({ item: { customer, section } }) =>
          customer ? renderCard(customer, section) : renderHeader(section)
        }
        ListHeaderComponent={<RrdInfoCarousel list={page.carousel} />}
        empty={<EmptyView message={t('components/RRDInfoCard/noWork')} />}
        contentContainerStyle={styles.content}
      />
      {!hasNeverCome && load === 'failed' && (
        <FailedLoad compact style={styles.failed} onRetry={reload} />
      )}
      <ServiceQuestion
        visible={!!flow.pendingAction}
        heading={popup?.heading}
        message={popup?.message}
        buttons={popup?.buttons}
        headingFontSize={16}
        headingFontWeight="bold"
        messageFontSize={14}
        onPress={flow.confirm}
        setShowModal={flow.closePopup}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 16 },
  failed: { borderTopWidth: 1, borderColor: colors.mercury, backgroundColor: colors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingTop: 14,
    paddingBottom: 4,
  },
  title: { flexShrink: 1, color: colors.mediumBlack },
});
