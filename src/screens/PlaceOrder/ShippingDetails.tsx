import { StyleSheet, View } from 'react-native';

import type { CartPageSection } from '@/api/records/cartPage';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { SubHeader } from './SubHeader';

export function ShippingDetails({ section }: { section: CartPageSection<'shippingDetails'> }) {
  return (
    <>
      <SubHeader title={section.title} />
      <View style={[styles.panel, styles.address]}>
        <Typography variant="subtitle_16" style={styles.ink}>
          {section.name}
        </Typography>
        <Typography variant="body_text_3" style={styles.ink}>
          {section.address}
        </Typography>
        {!!section.subText && (
          <Typography variant="caption_2" style={styles.muted}>
            {section.subText}
          </Typography>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  panel: { paddingHorizontal: 16, backgroundColor: colors.white },
  ink: { color: colors.mediumBlack },
  muted: { color: colors.lightBlack },
  address: { gap: 4, paddingTop: 12, paddingBottom: 30 },
});
