import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

export function Section({ heading, children }: PropsWithChildren<{ heading: string }>) {
  return (
    <View style={styles.section}>
      <Typography role="heading" variant="subtitle_16">
        {heading}
      </Typography>
      {children}
    </View>
  );
}

export function Chips({ children }: PropsWithChildren) {
  return <View style={styles.chips}>{children}</View>;
}

const styles = StyleSheet.create({
  section: { gap: 10, marginTop: 12, padding: 16, backgroundColor: colors.white },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
