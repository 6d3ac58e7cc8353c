/*
 * Renders one tab's sales lines as a scrolling list of rows of a given height. SalesList passes
 * countWord, rowHeight and closePopup through to each row untouched, and a press on a row closes
 * the popup before it runs the line's own open. The list watches which tab is shown and scrolls
 * itself up once its own tab is out of view.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { Icon } from '@/components/ui/icons/Icon';
import { NewCustomerRibbon } from '@/components/ui/icons/NewCustomerRibbon';
import { type ListHandle, PagedList } from '@/components/ui/lists/PagedList';
import { useTopTabs } from '@/components/ui/pagers/TopTabs';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { rowAmount } from './amounts';
import { ShopPerformanceTexts } from './hindi';
import type { SalesLine } from './salesLines';

type RowLook = { countWord: string; rowHeight: number; closePopup: () => void };

function SalesRow({ line, countWord, rowHeight, closePopup }: RowLook & { line: SalesLine }) {
  // The popup belongs to the caller, so the row asks for it to close before line.open runs. What
  // opens is up to the line, and the row needn't know.
  function open() {
    closePopup();
    line.open();
  }

  // A line without a count reads as 0 before the countWord, while missing sums are left to
  // rowAmount.
  return (
    <Touchable onPress={open} style={[styles.row, { height: rowHeight }]}>
      <View style={styles.left}>
        <View style={styles.line}>
          <Typography variant="body_text_4" numberOfLines={1} style={styles.name}>
            {line.name}
          </Typography>
          {!!line.isNew && <NewCustomerRibbon inline word={ShopPerformanceTexts.new} />}
        </View>
        <Typography variant="caption_2" style={styles.count}>
          {`${line.count ?? 0} ${countWord}`}
        </Typography>
      </View>
      <View style={styles.right}>
        <Typography variant="body_text_2">{rowAmount(line.sales)}</Typography>
        <View style={styles.line}>
          <Icon name="wallet" size={14} color={colors.plain_green} />
          <Typography variant="caption_1" style={styles.commission}>
            {rowAmount(line.commission)}
          </Typography>
        </View>
      </View>
    </Touchable>
  );
}

/**
 * RowLook is joined in so that the remaining props, gathered as look, can be spread onto each row.
 */
type Props = RowLook & { tab: string; lines: SalesLine[]; emptyText: string };

/** It returns to its top whenever another tab is shown. */
export function SalesList({ tab, lines, emptyText, ...look }: Props) {
  const list = useRef<ListHandle>(null);
  // The tab prop has to be the name that useTopTabs reports as shown; with any other, the list
  // would count as hidden.
  const isShown = useTopTabs().shown === tab;

  // It scrolls on being hidden, not on being shown, so the jump isn't seen and the list is at its
  // top on return. The ref may still be null, hence the optional call.
  useEffect(() => {
    if (!isShown) list.current?.scrollToTop();
  }, [isShown]);

  // Lines are keyed by position, so after a change in order a row component is reused for whatever
  // line now stands there; that suits SalesRow, which keeps no state of its own.
  return (
    <PagedList
      ref={list}
      testID={`sales-${tab}`}
      paging={{ rows: lines }}
      keyExtractor={(_line, index) => String(index)}
      renderItem={({ item }) => <SalesRow line={item} {...look} />}
      empty={<EmptyView title={emptyText} />}
    />
  );
}

/**
 * The left side takes the free width and the name may shrink, so a long name is cut to one line
 * and the sums keep their room.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.shadow,
  },
  left: { flex: 1, gap: 2 },
  right: { alignItems: 'flex-end' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, color: colors.mediumBlack },
  count: { color: colors.lightBlack },
  commission: { color: colors.plain_green },
});
