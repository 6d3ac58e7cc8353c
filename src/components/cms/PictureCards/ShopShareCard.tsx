/*
 * Puts a button that shares the leader's shop on a picture card. The sharing itself lives in the
 * hook, whose first element becomes the button's action.
 */
import { StyleSheet } from 'react-native';

import { useShareShop } from '@/components/sharing/useShareShop';
import { Icon } from '@/components/ui/icons/Icon';
import { AppText } from '@/components/ui/text/AppText';
import { colors } from '@/theme/colors';
import { isSmallScreen } from '@/theme/metrics';
import { byHeight } from '@/theme/screenUnits';

import { CmsTexts } from '../hindi';
import type { WidgetProps } from '../types';
import { PictureCard } from './PictureCard';

export function ShopShareCard(entity: WidgetProps) {
  const [shareShop] = useShareShop();
  // Both children land inside the button, where PictureCard sets them in a row with a gap. Small
  // screens use another font type for the label beside the icon.
  return (
    <PictureCard
      entity={entity}
      margins={styles.margins}
      buttonColor={colors.shareGreen}
      onPress={shareShop}
    >
      <Icon name="whatsApp" size={18} color={colors.white} />
      <AppText bold fontType={isSmallScreen ? 'content2' : 'content1'} style={styles.label}>
        {CmsTexts.shareShop}
      </AppText>
    </PictureCard>
  );
}

const styles = StyleSheet.create({
  margins: { marginVertical: byHeight(10) },
  label: { color: colors.white },
});
