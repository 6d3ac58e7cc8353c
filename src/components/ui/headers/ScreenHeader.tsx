/*
 * Draws a screen's top bar: a back button, a title with an optional line under it, then whatever
 * the caller puts on the right. The title is taken from the first of three sources that has one.
 * The right-hand slots don't exclude each other, so several given together stand side by side in
 * the order of the markup.
 */
import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import type { RouteParams } from '@/routes/params';
import type { RouteName } from '@/routes/tree';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectAppSettings } from '@/store/slices/configReducer';
import { colors } from '@/theme/colors';
import { fonts, metrics } from '@/theme/metrics';
import { fontFamily } from '@/theme/typography';

import { BackButton } from '../buttons/BackButton';
import { Pressable } from '../press/Pressable';
import { Typography } from '../text/Typography';

export type ScreenHeaderProps = {
  headertitle?: ReactNode;
  subHeaderTitle?: string;
  /** Laid over the title's style. */
  headerStyle?: StyleProp<TextStyle>;
  /** Of the title; 0 is no limit. */
  numberOfLines?: number;
  /** Without a title, shows the one that screens set with `setHeaderTitle`. */
  dynamicTitleRead?: boolean;
  /**
   * Key into `STATIC_TITLES`, read only when no other title is found; an unknown key leaves the
   * title empty.
   */
  headerStaticName?: string;
  headerColor?: string;
  hideShadow?: boolean;
  /** Lies over the screen, which shows through when `headerColor` is transparent too. */
  isTransparent?: boolean;
  /**
   * Runs instead of `goBack`, not before it, so a handler that should leave the screen has to
   * navigate itself.
   */
  goingBackHandler?: () => void;
  alwaysEnable?: boolean;
  rightComponent?: ReactNode;
  /**
   * A component, not an element. Keep its identity stable: a function made anew on each render
   * would be mounted afresh and lose its state.
   */
  RightButton?: ComponentType;
  /**
   * Called as a plain function, so its result lands in the bar without the box that the other
   * slots get, and any hook in it would count as this header's own.
   */
  IsRightIconDropDown?: () => ReactNode;
  rightIcon?: ReactNode;
  /**
   * Doubles as the button's accessible name. Without it the icon is still a button, but a press
   * does nothing.
   */
  rightIconClickRedirect?: RouteName;
  navState?: RouteParams;
};

const STATIC_TITLES = new Map([
  ['about-us', 'About Us'],
  ['contact-us', 'Contact Us'],
]);

export function ScreenHeader(props: ScreenHeaderProps) {
  const { headerColor = colors.white, headerStaticName = '', navState = {}, isTransparent } = props;
  const { rightComponent, RightButton, rightIcon, rightIconClickRedirect } = props;
  const { goBack, navigate } = useAppNavigation();
  // Without `dynamicTitleRead` this selects the falsy flag itself, so a change of the stored title
  // doesn't render the header again.
  const dynamicTitle = useAppSelector(
    (state) => props.dynamicTitleRead && selectAppSettings(state).headerTitle,
  );
  // With `||`, an empty title falls through too: '' beside a stored 'Orders' shows 'Orders'.
  const title = props.headertitle || dynamicTitle || STATIC_TITLES.get(headerStaticName);
  const hasShadow = !isTransparent && !props.hideShadow;

  return (
    <View
      style={[
        styles.bar,
        { backgroundColor: headerColor },
        hasShadow && styles.shadow,
        isTransparent && styles.overScreen,
      ]}
    >
      <BackButton onPress={props.goingBackHandler ?? goBack} alwaysEnable={props.alwaysEnable} />
      <View style={styles.titles}>
        <Typography
          role="heading"
          variant="title_18"
          numberOfLines={props.numberOfLines || undefined}
          style={[styles.title, props.headerStyle]}
        >
          {title}
        </Typography>
        {!!props.subHeaderTitle && (
          <Typography style={styles.subtitle}>{props.subHeaderTitle}</Typography>
        )}
      </View>
      {!!rightComponent && <View style={styles.right}>{rightComponent}</View>}
      {props.IsRightIconDropDown?.()}
      {RightButton && (
        <View style={[styles.right, styles.rightButton]}>
          <RightButton />
        </View>
      )}
      {!!rightIcon && (
        <Pressable
          role="button"
          aria-label={rightIconClickRedirect}
          onPress={() => rightIconClickRedirect && navigate(rightIconClickRedirect, navState)}
          style={styles.rightIcon}
        >
          {rightIcon}
        </Pressable>
      )}
    </View>
  );
}

/**
 * `bar` may grow past 66 with its text, while `overScreen` is held at 66 and takes no room in the
 * layout. `rightButton` comes after `right` where both are used, so its margin of 10 replaces the
 * 12.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 66, zIndex: 1 },
  shadow: { boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)' },
  overScreen: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 66,
    paddingHorizontal: metrics.margin2,
  },
  titles: { flex: 1, marginHorizontal: 8, paddingVertical: 4 },
  title: { marginTop: 2, fontSize: fonts.content1 },
  subtitle: {
    fontFamily: fontFamily.regular,
    fontSize: 14,
    lineHeight: 20,
    color: colors.lightBlack,
  },
  right: { minWidth: 40, marginRight: 12, alignItems: 'center' },
  rightButton: { marginRight: 10 },
  rightIcon: { minWidth: 40, paddingVertical: 8, paddingHorizontal: 16, alignItems: 'center' },
});
