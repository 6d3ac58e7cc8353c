/*
 * Draws a list entity's children as tiles in a sideways strip, under a header with the list's
 * title and a "see all" link. `childrenOf` picks the children, and each goes to `CmsWidget`
 * together with the list's tracker, title and column count, so a tile knows which list it stands
 * in. Nothing is kept in state here; the whole block follows from its props.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { openLink } from '@/routes/openLink';
import { colors } from '@/theme/colors';

import { childKey } from '../childKey';
import { cmsStyles } from '../cmsStyles';
import { CmsWidget } from '../CmsWidget';
import { childrenOf, titleOf } from '../entityFields';
import type { WidgetProps } from '../types';

/**
 * The row is left out only when both the title and `link_params` are missing. With `link_params`
 * alone, the empty title still takes the free width through `flex: 1` and keeps the link at the
 * right.
 */
function Header({ list }: { list: WidgetProps }) {
  const { cms_item_id, pl_title, link, link_type, link_params } = list;
  const t = useT();
  const title = titleOf(list);
  if (!title && !link_params) return null;

  return (
    <View style={styles.header}>
      <Typography role="heading" variant="entityHeading" numberOfLines={1} style={styles.title}>
        {title}
      </Typography>
      {!!link_params && (
        <Pressable
          role="button"
          onPress={() => openLink(link, link_type, { cms_item_id: cms_item_id ?? '', pl_title })}
          style={styles.seeAll}
        >
          <Typography variant="body_text_2" style={styles.seeAllText}>
            {t('screens/LeaderTraining/BannerListHorizontal/seeAll')}
          </Typography>
          <ChevronRightIcon strokeColor={colors.primary} />
        </Pressable>
      )}
    </View>
  );
}

/** Children in a row that scrolls sideways, `layout_columns` of them to a screen. */
export function BannerListHorizontal(list: WidgetProps) {
  const children = childrenOf(list);
  // Stops before the header too, so a title never stands over an empty strip.
  if (children.length === 0) return null;

  // The order of a tile's props matters. `id`, `trackEvent` and `listTitle` come before the
  // child's spread, so the child's own fields win; `layout_columns` comes after it, so the list's
  // count holds for all its tiles.
  return (
    <View style={styles.block}>
      <Header list={list} />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {children.map((child, index) => (
          <CmsWidget
            key={childKey(child, index)}
            fromBannerListHorizontal
            onlyChild={children.length === 1}
            id={child.cms_item_id}
            trackEvent={list.trackEvent}
            listTitle={list.pl_title}
            {...child}
            layout_columns={list.layout_columns}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const { marginTop, marginHorizontal } = cmsStyles.entityContainer;

const styles = StyleSheet.create({
  block: { marginTop, marginBottom: 10 },
  header: { height: 44, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, marginBottom: 0, color: colors.mediumBlack },
  seeAll: { height: 44, flexDirection: 'row', alignItems: 'center', paddingRight: 12 },
  seeAllText: { color: colors.primary },
  // Inside the row, so that the tiles slide up to the screen's edge.
  strip: { paddingLeft: marginHorizontal, paddingRight: 4 },
});
