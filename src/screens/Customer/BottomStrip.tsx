/*
 * Draws a strip with a line of text and a button beside it. The caller gives the text and the
 * press handler, while the wording of the button is fixed.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/buttons/Button';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { CustomerTexts } from './hindi';

export function BottomStrip({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <View style={styles.strip}>
      <Typography variant="body_text_4" style={styles.title}>
        {title}
      </Typography>
      <Button
        btnText={CustomerTexts.addCustomer}
        buttonWidth={112}
        height={40}
        borderRadius={10}
        fontSize={14}
        onPress={onPress}
      />
    </View>
  );
}

/**
 * `flex: 1` leaves the title the width beside the button, so a long text wraps instead of pushing
 * the button out.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: colors.snackbar,
  },
  title: { flex: 1, color: colors.white },
});
