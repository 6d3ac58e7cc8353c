import { ScrollView, StyleSheet, View } from 'react-native';

import { type CartPageSection, sectionOf } from '@/api/records/cartPage';
import { recordsIn } from '@/api/reply';
import { ProductPicture } from '@/components/product/ProductPicture';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { BottomSheet } from '@/components/ui/modals/BottomSheet';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/windowMetrics';

import { NoteBox } from './NoteBox';
import { SumStrip } from './SumStrip';

type Props = {
  visible: boolean;
  data: CartPageSection[] | undefined;
  loadingCartConfirm: boolean;
  disabled: boolean;
  handlePlaceOrder: () => void;
  handleClose: () => void;
};

/** Lists what can no longer be supplied, and offers to order the rest. */
export function OosProductsModal({ visible, data, handleClose, ...order }: Props) {
  const t = useT();
  const products = sectionOf(data, 'oosProducts');
  const strip = sectionOf(data, 'redBottomStrip');

  return (
    <BottomSheet
      testID="out-of-stock"
      visible={visible}
      onClose={handleClose}
      scrolls={false}
      style={styles.sheet}
      contentStyle={styles.content}
    >
      <View style={styles.header}>
        <CachedImage source={products?.icon} resizeMode="contain" style={styles.icon} />
        <Typography role="heading" variant="subtitle_16" style={styles.filling}>
          {products?.title}
        </Typography>
        <IconButton name="close" label={t('common/close')} onPress={handleClose} />
      </View>
      <ScrollView>
        {recordsIn(products?.items).map((product, index) => (
          <View key={index} style={styles.row}>
            <ProductPicture address={product.product_image} size={normalize(70)} />
            <View style={styles.words}>
              <Typography variant="body_text_4" numberOfLines={1}>
                {product.short_name_hi}
              </Typography>
              {!!product.custom_text && <NoteBox product={product} />}
            </View>
          </View>
        ))}
      </ScrollView>
      {strip && (
        <SumStrip
          strip={strip}
          isBusy={order.loadingCartConfirm}
          disabled={order.disabled}
          onOrder={order.handlePlaceOrder}
        >
          {!!strip.title && (
            <Typography variant="body_text_4" style={styles.stripTitle}>
              {strip.title}
            </Typography>
          )}
        </SumStrip>
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { height: '70%' },
  content: { padding: 0 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 8, paddingLeft: 16 },
  icon: { width: 16, height: 16 },
  filling: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: colors.lighterBlack,
  },
  words: { flex: 1, gap: 6 },
  stripTitle: { paddingTop: 10, color: colors.white },
});
