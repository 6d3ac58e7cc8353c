/*
 * Draws a swatch with its name for the entries of both palettes. The shorthand object turns the
 * two variable names into card titles, and a colour added to either palette appears without a
 * change here.
 */
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/components/ui/text/Typography';
import { colors, designColors } from '@/theme/colors';

import { Specimen } from '../Specimen';

/**
 * Returns a bare array instead of a fragment, hence the key on each Specimen.
 */
export function Colours() {
  return Object.entries({ colors, designColors }).map(([title, palette]) => (
    <Specimen key={title} name={title} row>
      {Object.entries(palette).map(([name, backgroundColor]) => (
        <View key={name} style={styles.cell}>
          <View style={[styles.swatch, { backgroundColor }]} />
          <Typography variant="caption_3">{name}</Typography>
        </View>
      ))}
    </Specimen>
  ));
}

const styles = StyleSheet.create({
  cell: { width: 100, gap: 2 },
  swatch: { height: 28, borderRadius: 6, borderWidth: 1, borderColor: colors.lighterBlack },
});
