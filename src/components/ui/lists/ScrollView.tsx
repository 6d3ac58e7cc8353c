/*
 * Wraps the system's scroll view in `Slides` and keeps that informed of movement. It hears when
 * the content changes its size and when the app itself scrolls by `scrollTo` or `scrollToEnd`. For
 * the latter the two methods are replaced on the view itself, the same object the owner's ref
 * receives, so calls from outside are noticed too.
 */
import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { ScrollView as SystemScrollView, type ScrollViewProps } from 'react-native';

import { Slides, type SlidesHandle } from '../press/Slides';

export type ScrollView = SystemScrollView;

type Props = ScrollViewProps & { ref?: Ref<SystemScrollView> };

/** Calls `tell` whenever the app has it scroll. */
function watchScrolling(view: SystemScrollView, tell: () => void) {
  // Both are taken before they are replaced: looked up later, each replacement would call itself
  // without end.
  const { scrollTo, scrollToEnd } = view;
  Object.assign(view, {
    scrollTo(...to: Parameters<typeof scrollTo>) {
      tell();
      scrollTo(...to);
    },
    scrollToEnd(...to: Parameters<typeof scrollToEnd>) {
      tell();
      scrollToEnd(...to);
    },
  });
}

/** React Native's own, in which nothing takes a press that has just slid under the finger. */
export function ScrollView({ ref, onContentSizeChange, ...props }: Props) {
  const scroller = useRef<SystemScrollView>(null);
  const slides = useRef<SlidesHandle>(null);
  useImperativeHandle(ref, () => scroller.current as SystemScrollView);

  // Runs once for each mounted view, for a second run would wrap the wrapped methods and tell
  // twice.
  useLayoutEffect(() => {
    if (scroller.current) watchScrolling(scroller.current, () => slides.current?.followScroll());
  }, []);

  return (
    <Slides ref={slides} scroller={scroller}>
      <SystemScrollView
        {...props}
        ref={scroller}
        onContentSizeChange={(width, height) => {
          // The owner's handler was taken out of `props`, so it has to be called by hand after
          // this.
          slides.current?.lookAgain();
          onContentSizeChange?.(width, height);
        }}
      />
    </Slides>
  );
}
