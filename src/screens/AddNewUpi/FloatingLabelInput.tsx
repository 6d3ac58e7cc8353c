import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { Input, type InputProps } from '@/components/ui/forms/Input';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

type Props = Omit<InputProps, 'onFocus' | 'onBlur'> & { label: string; isVerified?: boolean };

const RISE_MS = 200;
const RESTING_TOP = normalize(18);
const RESTING_GREY = '#aaa';

const Label = Animated.createAnimatedComponent(Typography);

/** Its label lies over the empty line, and rises when the field has the focus or a text. */
export function FloatingLabelInput({ label, isVerified, ...input }: Props) {
  const [hasFocus, setHasFocus] = useState(false);
  const target = hasFocus || input.value ? 1 : 0;
  const [position] = useState(() => new Animated.Value(target));

  useEffect(() => {
    const move = Animated.timing(position, {
      toValue: target,
      duration: RISE_MS,
      useNativeDriver: false,
    });
    move.start();
    return () => move.stop();
  }, [position, target]);

  const between = (outputRange: number[] | string[]) =>
    position.interpolate({ inputRange: [0, 1], outputRange });
  const look = {
    top: between([RESTING_TOP, 0]),
    fontSize: between([normalize(20), normalize(12)]),
    color: between([RESTING_GREY, colors.black]),
  };

  return (
    <View style={styles.field}>
      <Label aria-hidden style={[styles.label, look]}>
        {label}
      </Label>
      <Input
        aria-label={label}
        {...input}
        style={styles.input}
        onFocus={() => setHasFocus(true)}
        onBlur={() => setHasFocus(false)}
      />
      {isVerified && <Icon name="checkCircle" color={colors.plain_green} strokeWidth={2.2} />}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingTop: RESTING_TOP - 6,
    borderBottomWidth: 1,
    borderColor: colors.silver,
  },
  label: { position: 'absolute', left: 0, pointerEvents: 'none' },
  input: { flex: 1, minWidth: 0, height: 44, fontSize: normalize(18) },
});
