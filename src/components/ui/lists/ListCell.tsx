import { useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

/**
 * The frame of a recycled row. The browser tells a row's size a moment late, when the list may have
 * lost that row, and would throw: so the size goes to the row that stands here now, or to nobody.
 */
export function ListCell({ onLayout, ...props }: ViewProps) {
  const tellSize = useRef(onLayout);
  useLayoutEffect(() => {
    tellSize.current = onLayout;
    return () => (tellSize.current = undefined);
  }, [onLayout]);

  return <View {...props} onLayout={(event) => tellSize.current?.(event)} />;
}
