/*
 * Shows the shop picture on a round disc inside a looping celebration.
 */
import { StyleSheet, View } from 'react-native';

import { Celebration } from '@/components/ui/motion/Celebration';
import { ShopPicture } from '@/components/ui/pictures/ShopPicture';
import { colors } from '@/theme/colors';

export function CelebratedShop() {
  return (
    <Celebration loop style={styles.stage}>
      <View style={styles.disc}>
        <ShopPicture size={80} />
      </View>
    </Celebration>
  );
}

/**
 * The 80 of the picture and 18 of padding on each side make 116, so a radius of 58 rounds the disc
 * into a circle.
 */
const styles = StyleSheet.create({
  stage: { alignSelf: 'center' },
  disc: { padding: 18, borderRadius: 58, backgroundColor: colors.veryLightGreen },
});
