import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

type Props = PropsWithChildren<{ heading?: string; besideHeading?: ReactNode }>;

/** The white bubble of a message. */
export function ChatCard({ heading, besideHeading, children }: Props) {
  return (
    <View style={styles.card}>
      <View style={styles.headingRow}>
        <Typography variant="subtitle_16" style={styles.heading}>
          {heading}
        </Typography>
        {besideHeading}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: 14,
    borderRadius: 14,
    borderTopLeftRadius: 3,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  headingRow: { flexDirection: 'row', justifyContent: 'space-between' },
  heading: { flexShrink: 1, color: colors.mediumBlack },
});
