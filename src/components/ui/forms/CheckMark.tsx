/*
 * Draws a box that is filled and ticked when `checked`, and an empty outline otherwise. It holds
 * no state and handles no press.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme/colors';

import { Icon } from '../icons/Icon';

export type CheckMarkProps = { checked: boolean; /** Of the ticked box. */ color?: string };

/** The drawing of a tick box. `CheckRow` is the control. */
export function CheckMark({ checked, color = colors.primary }: CheckMarkProps) {
  return (
    <View style={[styles.box, checked && { borderColor: color, backgroundColor: color }]}>
      {checked && <Icon name="check" size={16} strokeWidth={3} color={colors.white} />}
    </View>
  );
}

/**
 * The border is 2 wide in both states, so ticking moves nothing, and the 18 left inside hold the
 * icon of 16.
 */
const styles = StyleSheet.create({
  box: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 6,
    borderColor: colors.lightMediumBlack,
  },
});
