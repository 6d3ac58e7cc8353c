import { StyleSheet, View } from 'react-native';

import type { ProductDetails } from '@/api/records/product';
import { recordsIn } from '@/api/reply';
import { useLoad } from '@/behaviour/useLoad';
import { pageStyles } from '@/components/productPage/pageStyles';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { pictureSize } from '@/components/ui/pictures/pictureSize';
import { Typography } from '@/components/ui/text/Typography';

/** Draws a picture at half its size in pixels, once that is known. */
function HalfSizeImage({ uri = '' }: { uri?: string }) {
  const { data: size } = useLoad(async () => ({ data: await pictureSize(uri) }), [], {
    enabled: !!uri,
  });
  if (!size) return null;
  const half = { width: size.width / 2, height: size.height / 2 };
  return <CachedImage source={uri} resizeMode="contain" style={half} />;
}

export function AttributeBand({ attributes }: Pick<ProductDetails, 'attributes'>) {
  return (
    <View style={[pageStyles.block, pageStyles.banded, styles.band]}>
      {recordsIn(attributes).map(({ icon, text, sub_text }, index) => (
        <View key={index} style={styles.attribute}>
          <HalfSizeImage uri={icon} />
          <Typography variant="body_text_3" style={[pageStyles.grey, styles.centred]}>
            {text}
          </Typography>
          {!!sub_text && (
            <Typography variant="caption_1" style={[pageStyles.ink, styles.centred]}>
              {sub_text}
            </Typography>
          )}
        </View>
      ))}
    </View>
  );
}

export function DeliveryRow({ schedule }: { schedule: ProductDetails['deliverySchedule'] }) {
  if (schedule?.show !== true) return null;
  return (
    <View style={[pageStyles.block, pageStyles.banded, pageStyles.row]}>
      <Typography variant="body_text_3" style={[pageStyles.ink, styles.side]}>
        {schedule.deliveryText}
      </Typography>
      <View style={[styles.side, styles.end]}>
        <Typography variant="body_text_2" style={pageStyles.ink}>
          {schedule.deliveryDate}
        </Typography>
        <Typography variant="caption_2" style={pageStyles.grey}>
          {schedule.ifOrderedSchedule}
        </Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { flexDirection: 'row', gap: 8 },
  attribute: { flex: 1, alignItems: 'center' },
  centred: { textAlign: 'center' },
  side: { flexShrink: 1 },
  end: { alignItems: 'flex-end' },
});
