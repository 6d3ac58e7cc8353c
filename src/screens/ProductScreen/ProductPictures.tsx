/*
 * Shows a product's pictures in a slider under its discount badge, and opens a gallery at the
 * picture that is tapped.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isOutOfStock, type ProductDetails } from '@/api/records/product';
import { recordsIn } from '@/api/reply';
import { GalleryModal } from '@/components/galleryModal/GalleryModal';
import { DiscountBadge } from '@/components/product/DiscountBadge';
import { PictureSlider } from '@/components/productPage/PictureSlider';

export function ProductPictures({ product }: { product: ProductDetails }) {
  // Undefined means that the gallery is closed. The first picture has index 0, so a test for
  // truthiness would never open it.
  const [clickedIndex, setClickedIndex] = useState<number>();
  // Entries without a url drop out: urls 'a', '' and 'b' give two pictures. Slider and gallery
  // share this list, so a tapped index means the same picture in both.
  const pictures = recordsIn(product.images).flatMap(({ url }) => url || []);

  return (
    <View style={styles.pictures}>
      <DiscountBadge discount={product.discount} discount_type={product.discount_type} />
      <PictureSlider pictures={pictures} faded={isOutOfStock(product)} onPress={setClickedIndex} />
      <GalleryModal
        data={pictures.map((image) => ({ image }))}
        showModal={clickedIndex !== undefined}
        clickedIndex={clickedIndex}
        handleGalleryModalOpen={() => setClickedIndex(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ pictures: { marginTop: 8 } });
