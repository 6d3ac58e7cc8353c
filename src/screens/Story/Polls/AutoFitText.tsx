import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { AppText } from '@/components/ui/text/AppText';

import { sized } from './pollParts';

type Props = { children: string; color: string; size: number; minSize: number };

const LINES = 2;

/** Shrinks, unseen, until it takes two lines or has its smallest size. */
export function AutoFitText({ children, color, size: startSize, minSize }: Props) {
  const [size, setSize] = useState(startSize);
  const [fits, setFits] = useState(false);
  const isSettled = fits || size <= minSize;
  const look = sized(size);

  // By its height: a browser doesn't tell a text's lines.
  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    if (isSettled || layout.height === 0) return;
    if (Math.round(layout.height / look.lineHeight) <= LINES) setFits(true);
    else setSize(Math.max(minSize, size - 2));
  }

  return (
    <AppText
      bold
      center
      numberOfLines={isSettled ? LINES : LINES + 1}
      onLayout={measure}
      style={[look, { color, opacity: isSettled ? 1 : 0 }]}
    >
      {children}
    </AppText>
  );
}
