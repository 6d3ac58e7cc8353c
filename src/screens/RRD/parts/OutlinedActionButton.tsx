/*
 * Draws an outlined button with a title, or with a spinner while its action runs. The caller owns
 * the busy state, and the button goes on passing presses to it.
 */
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

type Props = { title: string; btnColor?: string; isBusy?: boolean; onPress: () => void };

/** Busy, it stays enabled: a disabled one would hand a second tap to the entry around it. */
export function OutlinedActionButton({ title, btnColor, isBusy, onPress }: Props) {
  // Without a colour from the caller, title and spinner turn dark but the border takes a light
  // grey, which is why the border has a fallback of its own below.
  const color = btnColor ?? colors.mediumBlack;
  return (
    <Touchable
      aria-label={title}
      aria-busy={isBusy}
      style={[styles.button, { borderColor: btnColor ?? colors.blank_grey }]}
      onPress={onPress}
    >
      {isBusy ? (
        <Spinner size="small" color={color} />
      ) : (
        <Typography variant="body_text_4" style={[styles.title, { color }]}>
          {title}
        </Typography>
      )}
    </Touchable>
  );
}

/**
 * Buttons side by side share the row equally through flex, and the minimum height holds when the
 * smaller spinner replaces the title.
 */
const styles = StyleSheet.create({
  button: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  title: { textAlign: 'center' },
});
