import { type Ref, useImperativeHandle, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

import { viewCapture } from '@/platform/viewCapture';
import type { CaptureResult } from '@/platform/viewCapture/types';

/** Gives the view as a JPEG picture: an address that can be shared, unless told otherwise. */
export type Capturable = { capture(result?: CaptureResult): Promise<string> };

type Props = ViewProps & { ref?: Ref<Capturable>; quality?: number };

export function CapturableView({ ref, quality = 0.9, ...props }: Props) {
  const view = useRef<View>(null);
  useImperativeHandle(ref, () => ({
    async capture(result = 'address') {
      if (!view.current) throw new Error('The view is gone.');
      return viewCapture.capture(view.current, { quality, result });
    },
  }));
  // Android drops a view that only lays out its children, and could then not draw it.
  return <View {...props} ref={view} collapsable={false} />;
}
