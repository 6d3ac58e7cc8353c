/*
 * Puts sample controls on a white card below a caption. The children sit inside a Form and are
 * stacked by default; `row` adds a second style that lays them side by side.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Form } from '@/components/ui/forms/Form';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

type Props = PropsWithChildren<{ name: string; /** Side by side, wrapping. */ row?: boolean }>;

/** One control in its states, under its name. */
export function Specimen({ name, row, children }: Props) {
  return (
    <View style={styles.card}>
      <Typography variant="caption_1" style={styles.name}>
        {name}
      </Typography>
      <Form>
        <View style={[styles.states, row && styles.row]}>{children}</View>
      </Form>
    </View>
  );
}

/**
 * `row` follows `states` in the style array and sets no gap, so the 12 between the children holds
 * in both layouts.
 */
const styles = StyleSheet.create({
  card: { padding: 16, gap: 8, backgroundColor: colors.white },
  name: { color: colors.lightBlack },
  states: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});
