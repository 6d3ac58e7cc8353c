/*
 * Lays out one day's customers as a single scrolling list with a strip for the day's sum beneath
 * it. rowsOf flattens the loaded day into heading, customer and end rows, and draw turns each into
 * a view, asking the calling screen for cards and banners. Every row carries its section, which
 * decides its ground colour, its heading and the count shown. The orders and returns screens
 * differ only in what they pass in.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { DayCustomer } from '@/api/records/deliveryDay';
import { recordsIn } from '@/api/reply';
import type { Load } from '@/behaviour/useLoad';
import { Shimmer } from '@/components/ui/feedback/Shimmer';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { PagedList } from '@/components/ui/lists/PagedList';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { OrderReturnStatus } from '../components/deliveryIcons';
import { LIGHT_RED, look } from '../components/look';

/**
 * The section is repeated on each row because rows are drawn one by one, without sight of their
 * neighbours.
 */
type Row<Customer> =
  | { kind: 'heading'; section: string; size: number }
  | { kind: 'customer'; section: string; customer: Customer }
  | { kind: 'end'; section: string };

/**
 * These sections still get a heading row, but it's drawn as a plain gap. A banner can therefore
 * stand above them all the same.
 */
const UNTITLED = ['usersToBeDeliveredFirstTime', 'usersToBeDelivered', 'itemsToBeReturned'];
/**
 * Sections named here get the red ground and the red heading; a new section of failed visits has
 * to be added to be marked so.
 */
const MISSED = ['usersUnableToDeliver', 'itemsNotReturned'];

function groundOf(section: string) {
  if (section === 'usersToBeDeliveredFirstTime') return colors.plain_green;
  return MISSED.includes(section) ? LIGHT_RED : undefined;
}

/** Every list of the day that has customers is a section, in the order of the keys. */
function rowsOf<Customer>(day: object) {
  // Object.entries also passes members that aren't customer lists, such as the counts, and they
  // drop out if recordsIn finds no records in them. A section of three customers becomes five
  // rows: heading, three cards, end.
  return Object.entries(day).flatMap(([section, list]): Row<Customer>[] => {
    const customers = recordsIn<Customer>(list);
    if (customers.length === 0) return [];
    return [
      { kind: 'heading', section, size: customers.length },
      ...customers.map((customer) => ({ kind: 'customer', section, customer }) as const),
      { kind: 'end', section },
    ];
  });
}

/**
 * A customer's row is known by the user id alone, so it keeps its key when the customer moves to
 * another section. The kind keeps the heading and the end of one section apart.
 */
const keyOf = (row: Row<DayCustomer>) =>
  row.kind === 'customer' ? String(row.customer.user_id) : `${row.kind} ${row.section}`;

function Heading({ texts, section, count }: { texts: string; section: string; count: number }) {
  const t = useT();
  // Leaving before the translation means that these sections need no heading in the dictionary.
  if (UNTITLED.includes(section)) return <View style={styles.gap} />;
  const isMissed = MISSED.includes(section);
  return (
    <View style={[look.row, styles.heading]}>
      <OrderReturnStatus isMissed={isMissed} />
      <Typography variant="body_text_2" style={[look.filling, isMissed ? look.red : look.green]}>
        {t(`${texts}/${section}/${count === 1 ? 'singular' : 'plural'}`, { count })}
      </Typography>
    </View>
  );
}

/**
 * The sum arrives as finished text, currency included; nothing is calculated here.
 */
type Total = { icon: ReactNode; label: string; sum: string };

/**
 * Without a total a shimmer stands in its place, and the strip's minimum height keeps the layout
 * from jumping when the sum arrives.
 */
function TotalStrip({ total }: { total?: Total }) {
  return (
    <View style={[look.row, styles.strip]}>
      {total ? (
        <>
          {total.icon}
          <Typography variant="body_text_3" style={[look.filling, look.label]}>
            {total.label}
            <Typography variant="subtitle_16" style={look.strong}>
              {total.sum}
            </Typography>
          </Typography>
        </>
      ) : (
        <Shimmer width={180} height={16} />
      )}
    </View>
  );
}

type Props<Customer> = {
  title: string;
  headerButton?: ReactNode;
  /**
   * Typed as a plain object because the two screens load days of different shapes; rowsOf picks
   * the lists out.
   */
  load: Load<object>;
  /** The dictionary's group that holds the sections' headings. */
  texts: string;
  /** By section, the number in its heading. */
  counts?: Partial<Record<string, number | null>> | null;
  /** Stands above a section. */
  bannerOf?: (section: string) => ReactNode;
  cardOf: (customer: Customer, section: string) => ReactElement;
  /** Nothing until the day has loaded. */
  total?: Total;
};

/** One day's customers in their sections, over the day's sum. */
export function DayList<Customer extends DayCustomer>(props: Props<Customer>) {
  const { load, texts, counts, bannerOf, cardOf } = props;

  function draw(row: Row<Customer>) {
    const { section } = row;
    if (row.kind === 'customer') return cardOf(row.customer, section);
    if (row.kind === 'end') return <View style={styles.gap} />;
    // The day's own count wins, even when it's 0, since it may count orders and not customers.
    // Only null or a missing count falls back: null over three customers shows 3.
    return (
      <>
        {bannerOf?.(section)}
        <Heading texts={texts} section={section} count={counts?.[section] ?? row.size} />
      </>
    );
  }

  // Until data arrives the empty object yields no rows. The ground colour is set around the whole
  // row, gaps included, so a section looks like one unbroken block. After a failed load the strip
  // is left out, as its shimmer could otherwise wait for a sum that doesn't come.
  return (
    <View style={styles.screen}>
      <ScreenHeader headertitle={props.title} rightComponent={props.headerButton} />
      <PagedList
        paging={{ ...load, rows: rowsOf<Customer>(load.data ?? {}) }}
        keyExtractor={keyOf}
        getItemType={({ kind }) => kind}
        renderItem={({ item }) => (
          <View style={{ backgroundColor: groundOf(item.section) }}>{draw(item)}</View>
        )}
      />
      {!load.hasFailed && <TotalStrip total={props.total} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  // With a card's own margin, 16.
  gap: { height: 8 },
  heading: { paddingHorizontal: 16, paddingTop: 14, paddingBottom: 4 },
  strip: {
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: colors.white,
    boxShadow: '0 -1px 5px rgba(0, 0, 0, 0.18)',
  },
});
