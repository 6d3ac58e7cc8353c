/*
 * Lays a title and its children out in one row. The title takes the width that the children leave.
 * The vertical padding is the title's and not the band's, so tall children are not padded further.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

/** A grey band with a title. Children stand at its right. */
export function SupportSectionHeader({ title, children }: PropsWithChildren<{ title: string }>) {
  return (
    <View style={styles.band}>
      <Typography role="heading" variant="body_text_4" style={styles.title}>
        {title}
      </Typography>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    backgroundColor: colors.darkBackground,
  },
  title: { flex: 1, paddingVertical: 12, color: colors.lightBlack },
});
