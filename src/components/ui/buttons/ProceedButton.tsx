/*
 * Gives `LoaderButton` the height, corners and font size of the shared step look. `textStyle` is
 * left out of the props because the label style here fills it.
 */
import { StyleSheet } from 'react-native';

import { fontFamily } from '@/theme/typography';

import { LoaderButton, type LoaderButtonProps } from './LoaderButton';
import { stepButtonLook as look } from './stepButtonLook';

/** The loader button at the end of a form. */
export function ProceedButton({ buttonStyle, ...props }: Omit<LoaderButtonProps, 'textStyle'>) {
  // The caller's `buttonStyle` comes last and can override the look.
  return (
    <LoaderButton {...props} buttonStyle={[styles.button, buttonStyle]} textStyle={styles.label} />
  );
}

const styles = StyleSheet.create({
  button: { minHeight: look.height, justifyContent: 'center', borderRadius: look.borderRadius },
  label: { fontFamily: fontFamily.bold, fontSize: look.fontSize },
});
