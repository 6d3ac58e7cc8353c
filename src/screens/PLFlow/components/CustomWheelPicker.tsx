import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { WHEEL_HEIGHT, WheelPicker } from '@/components/profile/WheelPicker';
import { Button } from '@/components/ui/buttons/Button';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { ChatBubbleRow } from './ChatBubbleRow';
import { ChatCard } from './ChatCard';
import type { ControlProps, ReportAnswer } from './types';

const FIRST_GUESS = 25;

function useFoldingHeight(isOpen: boolean) {
  const [height] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const folding = Animated.timing(height, {
      toValue: isOpen ? WHEEL_HEIGHT : 0,
      duration: 250,
      easing: Easing.out(Easing.ease),
      useNativeDriver: false,
    });
    folding.start();
    return () => folding.stop();
  }, [height, isOpen]);

  return height;
}

/** A number chosen on a wheel, which folds away once the question is answered. */
export function CustomWheelPicker({
  item,
  value,
  onSubmit,
}: ControlProps & { onSubmit: ReportAnswer }) {
  const t = useT();
  const [selection, setSelection] = useState<unknown>(value || FIRST_GUESS);
  const [isOpen, setOpen] = useState(value == null);
  const [valueBefore, setValueBefore] = useState(value);
  const height = useFoldingHeight(isOpen);

  if (value !== valueBefore) {
    setValueBefore(value);
    setOpen(value == null);
  }

  function submit() {
    setOpen(false);
    onSubmit(item.isLast, { [item.name]: selection });
  }

  const toggle = (
    <Pressable
      role="button"
      aria-label={item.heading}
      aria-expanded={isOpen}
      onPress={() => setOpen(!isOpen)}
      style={styles.toggle}
    >
      <Svg aria-hidden width={12} height={6} viewBox="0 0 12 6">
        <Path d="M1 .8l5 4.2l5-4.2" fill="none" stroke={colors.primary} strokeWidth={1.8} />
      </Svg>
    </Pressable>
  );

  return (
    <ChatBubbleRow>
      <ChatCard heading={item.heading} besideHeading={toggle}>
        {!isOpen && (
          <View testID="wheel-summary" style={styles.summary}>
            <Typography variant="subtitle_16">{String(value || '-')}</Typography>
          </View>
        )}
        <Animated.View aria-hidden={!isOpen} style={[styles.wheelArea, { height }]}>
          <WheelPicker
            data={item.options ?? []}
            value={value ?? FIRST_GUESS}
            onChange={setSelection}
          />
        </Animated.View>
      </ChatCard>
      {isOpen && (
        <Button
          btnText={t('screens/PLFlow/components/CustomWheelPicker/submit')}
          buttonWidth="100%"
          height={44}
          borderRadius={10}
          onPress={submit}
          containerStyle={styles.submit}
        />
      )}
    </ChatBubbleRow>
  );
}

const styles = StyleSheet.create({
  toggle: { width: 44, height: 44, margin: -10, alignItems: 'center', justifyContent: 'center' },
  summary: {
    alignSelf: 'center',
    alignItems: 'center',
    minWidth: 120,
    marginTop: 10,
    padding: 10,
    borderRadius: 10,
    backgroundColor: colors.searchBg,
  },
  wheelArea: { overflow: 'hidden' },
  submit: { marginTop: 10 },
});
