/*
 * Cuts the children into rows and draws each through `CmsWidget`, so a cell can hold other widgets
 * than pictures. The column count goes down to the cells, where `NxMBannerTile` derives the same
 * width from it.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { AppText } from '@/components/ui/text/AppText';
import { metrics } from '@/theme/metrics';

import { childKey } from '../childKey';
import { cmsStyles } from '../cmsStyles';
import { CmsWidget } from '../CmsWidget';
import { childrenOf, titleOf } from '../entityFields';
import type { WidgetProps } from '../types';

/**
 * Seven cells in rows of 3 give rows of 3, 3 and 1. The length must be at least 1, which `NxMGrid`
 * checks before it draws `Rows`.
 */
const inRowsOf = <Cell,>(length: number, cells: Cell[]) =>
  Array.from({ length: Math.ceil(cells.length / length) }, (_, row) =>
    cells.slice(row * length, (row + 1) * length),
  );

/** The number of cells in a row is rounded; their width is not. */
function Rows({ grid, columns }: { grid: WidgetProps; columns: number }) {
  // With 2.4 columns on a screen 360 wide, a row has 2 cells of 150. The cell's own fields are
  // spread last, so they win over the values passed down from the grid.
  return inRowsOf(Math.round(columns), childrenOf(grid)).map((cells, row) => (
    <View key={row} testID="grid-row" style={styles.row}>
      {cells.map((cell, index) => (
        <View key={childKey(cell, index)} style={{ width: metrics.screenWidth / columns }}>
          <CmsWidget
            fromNxM
            id={cell.cms_item_id}
            columns={columns}
            trackEvent={grid.trackEvent}
            {...cell}
          />
        </View>
      ))}
    </View>
  ));
}

/** Children in equal columns without gaps. It scrolls only as a page of its own. */
export function NxMGrid(grid: WidgetProps) {
  // The count may be missing or round to 0, as 0.4 does; then only the title shows.
  const { layout_columns: columns, margin } = grid;
  const title = titleOf(grid);
  return (
    <ScrollView style={!!margin && styles.apart}>
      {!!title && (
        <AppText role="heading" bold fontType="head2" style={styles.title}>
          {title}
        </AppText>
      )}
      {typeof columns === 'number' && Math.round(columns) > 0 && (
        <Rows grid={grid} columns={columns} />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  apart: { marginTop: cmsStyles.entityContainer.marginTop },
  title: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 4 },
  row: { flexDirection: 'row' },
});
