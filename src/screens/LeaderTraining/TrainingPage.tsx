/*
 * Draws a white page that fills the screen, with dark status bar content, a title held to one line
 * and the caller's content below.
 */
import type { PropsWithChildren } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';

import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { colors } from '@/theme/colors';
import { fonts } from '@/theme/metrics';
import { fontFamily } from '@/theme/typography';

type Props = PropsWithChildren<{ title: string; testID?: string }>;

/** The frame of both training screens. */
export function TrainingPage({ title, testID, children }: Props) {
  // The content gets no padding and no scrolling from here, so each screen brings its own.
  return (
    <View style={styles.page} testID={testID}>
      <StatusBar barStyle="dark-content" />
      <ScreenHeader headertitle={title} numberOfLines={1} headerStyle={styles.title} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  title: { fontFamily: fontFamily.bold, fontSize: fonts.head1, lineHeight: fonts.head1 * 1.5 },
});
