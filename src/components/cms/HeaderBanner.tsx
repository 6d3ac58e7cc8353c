import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/ui/buttons/IconButton';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { readPictureAddress, safeRatio } from '@/components/ui/pictures/pictures';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';
import { metrics } from '@/theme/metrics';

import type { WidgetProps } from './types';

/** A picture in place of a page's header, with the way back on it. */
export function HeaderBanner(banner: WidgetProps) {
  const t = useT();
  const { goBack } = useAppNavigation();
  const ratio = safeRatio(banner.image_dimension_width, banner.image_dimension_height);

  return (
    <View testID="header-banner" style={[styles.box, { height: metrics.screenWidth / ratio }]}>
      <CachedImage
        source={{ uri: readPictureAddress(banner.image_link), priority: 'high' }}
        accessibilityLabel={banner.pl_title ?? undefined}
        style={StyleSheet.absoluteFill}
      />
      <IconButton
        name="back"
        label={t('common/back')}
        color={colors.white}
        strokeWidth={2}
        onPress={goBack}
        style={styles.arrow}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The white arrow must show before the picture has come, and if it never does.
  box: { width: metrics.screenWidth, justifyContent: 'center', backgroundColor: colors.primary },
  arrow: { width: 67, height: 64, paddingLeft: 18, paddingRight: 25 },
});
