import { type PropsWithChildren, use, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

import { GroundContext, IsInRow } from './Ground';
import { coverUnderFinger, type Standing } from './standing';
import { useGlass } from './useGlass';

/** One thing that slides as a whole, such as a row. With another `name` it is another thing. */
export function SlidingPart({ name, children }: PropsWithChildren<{ name: string }>) {
  const ground = use(GroundContext);
  const view = useRef<View>(null);
  const { glass, lay } = useGlass();

  useLayoutEffect(() => {
    const one: Standing = {
      view: () => view.current,
      cover: (forMs, spot) => lay(forMs, spot, !!spot),
    };
    coverUnderFinger(one, 0);
    return ground?.add(one, name);
  }, [ground, lay, name]);

  return (
    <View ref={view}>
      <IsInRow value>{children}</IsInRow>
      {glass}
    </View>
  );
}
