/*
 * Draws a bar with a back button, a title that may be pressable or animated, and optional share
 * and search buttons. The bar handles going back and opening search itself, while sharing and
 * title presses go to the caller's handlers. `light` sets the colours of the icons and title but
 * not the background, which the caller passes separately.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useFirstPress } from '@/behaviour/useFirstPress';
import { useLeaderGate } from '@/behaviour/useLeaderGate';
import { BackButton } from '@/components/ui/buttons/BackButton';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { Icon } from '@/components/ui/icons/Icon';
import { FadeIn } from '@/components/ui/motion/FadeIn';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

export type ListingHeaderProps = {
  title?: string | null;
  /** White icons and title, for a dark background. */
  light?: boolean;
  background?: StyleProp<ViewStyle>;
  /**
   * Leaving this out does not hide the button; `showWhatsappLogo` does that.
   */
  shareOnWhatsapp?: () => void;
  showWhatsappLogo?: boolean;
  /** The title slides in from below, and takes no press. */
  animation?: boolean;
  onTitleClick?: () => void;
  showSearch?: boolean;
  /** Called when search is pressed. */
  trackEvent?: () => void;
  /**
   * Drawn only beside a title that is not animated.
   */
  showArrow?: boolean;
};

/** The bar above a full-screen list: back, title, share, search. */
export function ListingHeader(props: ListingHeaderProps) {
  // Share and search show unless they are turned off, so a page that wants neither must pass false
  // for both, as `LoadedPage` does.
  const { title, light, onTitleClick, showWhatsappLogo = true, showSearch = true } = props;
  const t = useT();
  const { goBack, navigate } = useAppNavigation();
  const { canLeaderUseApp } = useLeaderGate();
  // The gate is asked at the moment of the press, not while rendering. If it refuses, the caller's
  // handler does not run.
  const share = useFirstPress(() => canLeaderUseApp() && props.shareOnWhatsapp?.());
  const color = light ? colors.white : colors.mediumBlack;
  const disc = [styles.disc, light && styles.lightDisc];

  // The caller's event goes out before the screen changes.
  function search() {
    props.trackEvent?.();
    navigate('Search');
  }

  // Used by both forms of the title area. A missing or empty title gives null, and the area is
  // then drawn in its pressable form, still taking the free width that keeps the icons at the
  // right edge.
  const heading = title ? (
    <Typography
      role="heading"
      variant="title_18"
      numberOfLines={1}
      style={[styles.title, { color }]}
    >
      {title}
    </Typography>
  ) : null;

  // The caller's background comes after the bar's own style and so replaces its white. Without
  // `onTitleClick` the title area has no button role and cannot take keyboard focus.
  return (
    <View style={[styles.bar, props.background]}>
      <BackButton tintColor={color} onPress={goBack} alwaysEnable />
      {props.animation && title ? (
        <FadeIn rise={30} duration={150} style={styles.titleArea}>
          {heading}
        </FadeIn>
      ) : (
        <Pressable
          role={onTitleClick && 'button'}
          tabIndex={onTitleClick ? 0 : -1}
          onPress={() => onTitleClick?.()}
          style={styles.titleArea}
        >
          {heading}
          {props.showArrow && <Icon name="chevronDown" size={16} color={color} strokeWidth={2.5} />}
        </Pressable>
      )}
      {showWhatsappLogo && (
        <IconButton
          name="whatsApp"
          size={26}
          color={light ? color : colors.whatsAppGreen}
          label={t('components/CMS/ProductList/share')}
          onPress={share}
          style={disc}
        />
      )}
      {showSearch && (
        <IconButton
          name="search"
          size={20}
          color={color}
          label={t('common/search')}
          onPress={search}
          style={disc}
        />
      )}
    </View>
  );
}

/**
 * The bar clips its content: the title area fills 11 to 55 of the 66, so when it starts 30 lower
 * it would stick out below. `flexShrink` makes a long title give way to the arrow beside it.
 */
const styles = StyleSheet.create({
  bar: {
    height: 66,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 15,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  titleArea: { flex: 1, height: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flexShrink: 1, lineHeight: 30 },
  disc: {
    width: 36,
    height: 36,
    marginLeft: 12,
    borderRadius: 18,
    backgroundColor: colors.lighterBlack,
  },
  lightDisc: { backgroundColor: colors.faintWhite },
});
