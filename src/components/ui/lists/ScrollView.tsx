import { type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView as SystemScrollView, type ScrollViewProps } from 'react-native';

import { Slides, type SlidesHandle } from '../press/Slides';

export type ScrollView = SystemScrollView;

type Props = ScrollViewProps & { ref?: Ref<SystemScrollView> };

/** React Native's own, in which nothing takes a press that has just slid under the finger. */
export function ScrollView({ ref, onContentSizeChange, ...props }: Props) {
  const scroller = useRef<SystemScrollView>(null);
  const slides = useRef<SlidesHandle>(null);
  useImperativeHandle(ref, () => scroller.current as SystemScrollView);

  return (
    <Slides ref={slides} scroller={scroller}>
      <SystemScrollView
        {...props}
        ref={scroller}
        onContentSizeChange={(width, height) => {
          slides.current?.lookAgain();
          onContentSizeChange?.(width, height);
        }}
      />
    </Slides>
  );
}
