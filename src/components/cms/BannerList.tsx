/*
 * Stacks an entity's children in a scroll view under an optional title and leaves each of them to
 * CmsEntityLoader. from_banner_list is set after the child's own fields, so it wins over them; on
 * a banner it gives the wide share button its light look.
 */
import { memo } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { AppText } from '@/components/ui/text/AppText';
import { colors } from '@/theme/colors';

import { childKey } from './childKey';
import { CmsEntityLoader } from './CmsEntityLoader';
import { childrenOf, titleOf } from './entityFields';
import type { WidgetProps } from './types';

/** Children one under another, each fetched by its id. It scrolls only as a page of its own. */
export const BannerList = memo(function BannerList(list: WidgetProps) {
  const title = titleOf(list);
  // Unlike BannerCarousel, this still draws its block and title when there are no children.
  return (
    <ScrollView style={styles.block}>
      {!!title && (
        <AppText role="heading" bold fontType="head2" style={styles.title}>
          {title}
        </AppText>
      )}
      {childrenOf(list).map((child, index) => (
        <CmsEntityLoader
          key={childKey(child, index)}
          {...child}
          id={child.cms_item_id}
          trackEvent={list.trackEvent}
          from_banner_list
        />
      ))}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  block: { backgroundColor: colors.primaryBg },
  title: { paddingHorizontal: 15, paddingTop: 25, paddingBottom: 10 },
});
