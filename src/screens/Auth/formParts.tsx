/*
 * Holds the small pieces that the sign-in forms are put together from: a step heading, an error
 * line and a text link. They keep no state; texts, handlers and the disabled flag come from the
 * screen that uses them.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

export function StepHeading({ step, title }: { step: string; title: string }) {
  return (
    <View style={styles.heading}>
      <Typography variant="body_text_1" style={styles.step}>
        {step}
      </Typography>
      <Typography role="heading" variant="heading_24" style={styles.title}>
        {title}
      </Typography>
    </View>
  );
}

/**
 * The alert role lets a screen reader announce the error when it appears, without the user having
 * to find it.
 */
export function FieldError({ text }: { text: string }) {
  return (
    <View role="alert" style={styles.error}>
      <Icon name="warning" size={16} color={colors.plain_red} />
      <Typography variant="caption_2" style={styles.errorText}>
        {text}
      </Typography>
    </View>
  );
}

type LinkProps = {
  label: string;
  /**
   * Any return value is accepted, so an async handler can be passed as it is; its promise is not
   * waited for here.
   */
  onPress: () => unknown;
  disabled?: boolean;
  underlined?: boolean;
};

/**
 * Later styles win, so the idle grey replaces the link colour while the link is disabled.
 */
export function TextLink({ label, onPress, disabled, underlined }: LinkProps) {
  return (
    <Touchable disabled={disabled} onPress={onPress} style={styles.link}>
      <Typography
        variant="body_text_2"
        style={[styles.linkLabel, disabled && styles.idleLink, underlined && styles.underlined]}
      >
        {label}
      </Typography>
    </Touchable>
  );
}

/**
 * The negative side margin of `link` cancels its padding of 10: the label lines up with its
 * neighbours while the area that takes a press reaches further out.
 */
const styles = StyleSheet.create({
  heading: { marginBottom: 14 },
  step: { color: colors.lightBlack },
  title: { color: colors.mediumBlack },
  error: { flexDirection: 'row', gap: 6, marginTop: 8 },
  errorText: { flex: 1, lineHeight: 18, color: colors.plain_red },
  // Padding, since a browser knows no `hitSlop`.
  link: { paddingVertical: 16, paddingHorizontal: 10, marginHorizontal: -10 },
  linkLabel: { color: colors.primary },
  idleLink: { color: colors.lightBlack, opacity: 0.3 },
  underlined: { textDecorationLine: 'underline' },
});
