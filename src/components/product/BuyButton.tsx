import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/icons/Icon';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { BAND_BELOW, CONTROL_REACH, controlStyles } from './controlStyles';
import { ProductTexts } from './hindi';
import { type OnPress, useUnlessSuspended } from './useUnlessSuspended';

type Props = { width?: number; onPress?: OnPress; testID?: string };

export function BuyButton({ width, onPress, testID }: Props) {
  const unlessSuspended = useUnlessSuspended();
  return (
    <Pressable
      role="button"
      goesOn
      testID={testID}
      hitSlop={CONTROL_REACH}
      onPress={unlessSuspended(onPress)}
      style={[controlStyles.row, styles.button, { width }]}
    >
      <Typography style={[controlStyles.label, styles.label]}>{ProductTexts.buy}</Typography>
      <View style={controlStyles.square}>
        <Icon name="cart" size={18} color={colors.white} strokeWidth={2} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', marginBottom: BAND_BELOW },
  label: { flexGrow: 1, paddingHorizontal: 12, textAlign: 'center', color: colors.primary },
});
