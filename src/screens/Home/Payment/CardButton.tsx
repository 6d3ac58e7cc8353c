import { StyleSheet } from 'react-native';

import { Button, type ButtonProps } from '@/components/ui/buttons/Button';
import { fontFamily } from '@/theme/typography';

/** The primary button of the fee's cards and prompts, as wide as its place. */
export function CardButton(props: ButtonProps) {
  return (
    <Button
      buttonWidth="100%"
      height={44}
      borderRadius={8}
      fontFamily={fontFamily.bold}
      textStyle={styles.label}
      disallowClickWhileSubmitting
      {...props}
    />
  );
}

const styles = StyleSheet.create({ label: { lineHeight: 24 } });
