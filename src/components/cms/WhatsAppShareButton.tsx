/*
 * Draws the green share button: logo, title, an optional bold price, and a caret or spinner at the
 * end. A press first sends the analytics event, if one is named, and then calls `onShare`. The
 * size flags give a default width, which the caller's wrapper styles can override.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { useFirstPress } from '@/behaviour/useFirstPress';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Icon } from '@/components/ui/icons/Icon';
import { Pressable } from '@/components/ui/press/Pressable';
import { AppText } from '@/components/ui/text/AppText';
import { colors } from '@/theme/colors';
import type { FontType } from '@/theme/metrics';

type Props = {
  title?: string;
  /** In bold, right after the title. */
  titlePrice?: string | number;
  onShare?: () => void;
  /** Sent on every press, before `onShare` asks whether the leader may share. */
  eventName?: string;
  eventProps?: object;
  fullWidth?: boolean;
  large?: boolean;
  medium?: boolean;
  wrapperStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
  fontType?: FontType;
  bold?: boolean;
  semiBold?: boolean;
  /**
   * Shown unless it is set to false, and replaced by the spinner during `loading`.
   */
  caret?: boolean;
  caretStroke?: string;
  logoColor?: string;
  loading?: boolean;
};

/**
 * The first flag that is set wins, in this order. `medium` gives 115, which is narrower than the
 * 140 used without a flag.
 */
function widthOf({ fullWidth, large, medium }: Props) {
  if (fullWidth) return '85%';
  if (large) return 290;
  return medium ? 115 : 140;
}

/**
 * `titlePrice` is compared with the empty text and not tested for truth, so a price of 0 is still
 * drawn.
 */
export function WhatsAppShareButton(props: Props) {
  const {
    title,
    titlePrice = '',
    fontType = 'content1',
    caret = true,
    loading,
    bold,
    semiBold,
  } = props;
  // Shared by title and price, so both stay on one line in the same style; the price is bold
  // whatever `bold` says.
  const text = { fontType, numberOfLines: 1, style: [styles.text, props.textStyles] };

  const press = useFirstPress(() => {
    if (props.eventName) trackEvent(props.eventName, { ...props.eventProps });
    props.onShare?.();
  });

  // Later styles win. A caller's `width: 'auto'` replaces the width from the flags, while the
  // pressed colour comes last and shows even over a caller's own background.
  return (
    <Pressable
      role="button"
      onPress={press}
      style={({ pressed }) => [
        styles.button,
        { width: widthOf(props) },
        props.wrapperStyles,
        pressed && styles.pressed,
      ]}
    >
      <View style={styles.row}>
        <Icon
          name="whatsApp"
          size={18}
          color={props.logoColor ?? colors.white}
          style={styles.logo}
        />
        <AppText {...text} bold={bold} semiBold={semiBold}>
          {title}
        </AppText>
        {titlePrice !== '' && (
          <AppText {...text} bold>
            {titlePrice}
          </AppText>
        )}
        {loading && <Spinner size="small" color={colors.white} style={styles.spinner} />}
        {caret && !loading && <ChevronRightIcon strokeColor={props.caretStroke ?? colors.white} />}
      </View>
    </Pressable>
  );
}

/**
 * `flexShrink` lets a long title give way and be cut, so that the logo and the caret keep their
 * room in the row.
 */
const styles = StyleSheet.create({
  button: {
    height: 36,
    borderRadius: 27,
    justifyContent: 'center',
    backgroundColor: colors.whatsAppGreen,
  },
  pressed: { backgroundColor: colors.whatsAppGreenPressed },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
  },
  logo: { marginRight: 4 },
  text: { flexShrink: 1, color: colors.white },
  spinner: { marginLeft: 6 },
});
