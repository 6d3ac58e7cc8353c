/*
 * Draws the two controls that close a product list, a tile for the sideways strip and a row for
 * the vertical list. Both show the same label and leave the action to the caller.
 */
import { StyleSheet, View } from 'react-native';

import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';
import { width } from '@/theme/windowMetrics';

type Props = { onPress: () => void };

/** Ends a sideways list. */
export function ViewAllTile({ onPress }: Props) {
  const t = useT();
  return (
    <Pressable role="button" onPress={onPress} style={styles.tile}>
      <View style={styles.circle}>
        <ChevronRightIcon width={24} height={24} strokeColor={colors.primary} />
      </View>
      <Typography variant="subtitle_16" style={styles.label}>
        {t('components/CMS/ProductList/viewAll')}
      </Typography>
    </Pressable>
  );
}

/** Ends a vertical list. */
export function ViewAllRow({ onPress }: Props) {
  const t = useT();
  return (
    <Pressable role="button" onPress={onPress} style={styles.row}>
      <Typography variant="body_text_2" style={styles.label}>
        {t('components/CMS/ProductList/viewAll')}
      </Typography>
      <ChevronRightIcon strokeColor={colors.primary} />
    </Pressable>
  );
}

/**
 * The styles are computed once, when the module loads, so the tile stays at half the width known
 * then. The circle is round because a 24 icon with 10 of padding on each side measures 44, twice
 * the radius of 22.
 */
const styles = StyleSheet.create({
  tile: {
    width: width / 2,
    marginTop: 15,
    marginBottom: 4,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    borderRadius: 6,
    backgroundColor: colors.commissionTint,
  },
  circle: { padding: 10, borderRadius: 22, backgroundColor: colors.white },
  row: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { color: colors.primary },
});
