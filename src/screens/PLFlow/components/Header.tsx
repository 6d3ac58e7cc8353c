import { StyleSheet, View } from 'react-native';

import { ShopPicture } from '@/components/ui/pictures/ShopPicture';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';
import { metrics } from '@/theme/metrics';

export function Header() {
  const t = useT();
  return (
    <View style={styles.bar}>
      <ShopPicture size={32} />
      <Typography role="heading" variant="body_text_4">
        {t('screens/PLFlow/components/Header/form')}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 56,
    zIndex: 1,
    paddingHorizontal: metrics.mainContainerPadding,
    backgroundColor: colors.white,
    boxShadow: `0 1px 4px ${colors.lighterBlack}`,
  },
});
