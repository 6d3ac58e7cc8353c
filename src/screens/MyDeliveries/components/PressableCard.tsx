import type { PropsWithChildren } from 'react';

import { Pressable } from '@/components/ui/press/Pressable';
import { colors } from '@/theme/colors';

import { look } from './look';

type Props = PropsWithChildren<{ onPress: () => void; ripples?: boolean }>;

/** Takes a tap anywhere. It holds buttons, so it is none itself: one of them does the same. */
export function PressableCard({ onPress, ripples = true, children }: Props) {
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      android_ripple={ripples ? { color: colors.shadow, foreground: true } : undefined}
      onPress={() => onPress()}
      style={look.card}
    >
      {children}
    </Pressable>
  );
}
