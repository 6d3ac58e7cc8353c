/*
 * Takes a coupon code from the keyboard and hands it to onApply when the button is pressed. The
 * text lives in this component alone; the parent learns of it at the press.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { Input } from '@/components/ui/forms/Input';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';

export function ManualApplyCoupon({ onApply }: { onApply: (code: string) => void }) {
  const t = useT();
  // Kept as typed: autoCapitalize merely sets the keyboard, and nothing trims or changes case. It
  // is not cleared on applying either, so a refused code can be corrected.
  const [code, setCode] = useState('');
  const hint = t('screens/CouponScreen/ManualApplyCoupon/enterCoupon');

  // The hint is also the label, because a placeholder disappears once there is text. An empty
  // field disables the button and greys its text.
  return (
    <View style={styles.box}>
      <Input
        aria-label={hint}
        placeholder={hint}
        autoCapitalize="characters"
        autoCorrect={false}
        value={code}
        onChangeText={setCode}
        style={styles.field}
      />
      <Touchable disabled={!code} onPress={() => onApply(code)} style={styles.button}>
        <Typography
          variant="body_text_2"
          style={{ color: code ? colors.primary : colors.lightBlack }}
        >
          {t('screens/CouponScreen/ManualApplyCoupon/apply')}
        </Typography>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    height: 50,
    flexDirection: 'row',
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.mercury,
    backgroundColor: colors.white,
  },
  field: { flex: 1, minWidth: 0, paddingHorizontal: 15, fontFamily: fontFamily.bold, fontSize: 14 },
  button: { justifyContent: 'center', paddingHorizontal: 15 },
});
