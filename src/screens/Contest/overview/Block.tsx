/*
 * Sets a heading above whatever is nested in it. `gap` separates the heading from the content and
 * the children from one another. The side margin belongs to the title alone, so children must
 * bring their own.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

/** A titled part of a contest's page. */
export function Block({
  title,
  gap = 8,
  children,
}: PropsWithChildren<{ title: string; gap?: number }>) {
  return (
    <View style={[styles.block, { gap }]}>
      <Typography role="heading" variant="subtitle_16" numberOfLines={1} style={styles.title}>
        {title}
      </Typography>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingTop: 24 },
  title: { marginHorizontal: 16, color: colors.mediumBlack },
});
