import { Animated, StyleSheet, View } from 'react-native';

import type { WalletContent } from '@/api/records/wallet';
import { BackButton } from '@/components/ui/buttons/BackButton';
import { Icon } from '@/components/ui/icons/Icon';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { safeRatio } from '@/components/ui/pictures/pictures';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';
import { width } from '@/theme/metrics';

const BAR_HEIGHT = 70;

/** The room that the page leaves free for the banner. */
export const BANNER_BAND = (25 / 36) * width;

type Props = { offset: Animated.Value; content?: WalletContent };

/** Lies over the page: as that scrolls, the banner gives way to a title bar. */
export function FadingHeader({ offset, content }: Props) {
  const t = useT();
  const { goBack } = useAppNavigation();
  const fade = (inputRange: number[], outputRange: number[]) => ({
    opacity: offset.interpolate({ inputRange, outputRange, extrapolate: 'clamp' }),
  });
  const shownFrom = (y: number) => fade([y - 1, y], [0, 1]);
  const fadingOut = fade([0, BANNER_BAND - BAR_HEIGHT], [1, 0]);

  return (
    <>
      {!!content?.backgroundImg && (
        <Animated.View style={[styles.layer, styles.untouchable, fadingOut]}>
          <CachedImage
            source={content.backgroundImg}
            style={{ height: width / safeRatio(content.aspectRatio, 1, 1.5) }}
          />
        </Animated.View>
      )}
      <Animated.View
        style={[styles.layer, styles.bar, styles.untouchable, fade([0, BANNER_BAND - 35], [0, 1])]}
      >
        <Animated.View style={[styles.ground, shownFrom((2 / 3) * width - BAR_HEIGHT)]} />
        <View style={styles.arrow}>
          <Icon name="back" color={colors.black} strokeWidth={2} />
        </View>
        <Animated.View style={shownFrom(BANNER_BAND - 17)}>
          <Typography role="heading" variant="title_18">
            {t('screens/SavloMoney/walletMoney')}
          </Typography>
        </Animated.View>
      </Animated.View>
      <Animated.View style={[styles.layer, styles.bar, fadingOut]}>
        <BackButton onPress={goBack} />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0 },
  untouchable: { pointerEvents: 'none' },
  bar: { flexDirection: 'row', alignItems: 'center', height: BAR_HEIGHT },
  ground: {
    ...StyleSheet.absoluteFill,
    backgroundColor: colors.white,
    boxShadow: `0 1px 4px ${colors.lighterBlack}`,
  },
  arrow: { marginLeft: 14, marginRight: 18 },
});
