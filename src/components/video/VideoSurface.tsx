import { VideoElement } from './VideoElement';
import type { VideoProps } from './VideoElement.types';
import { UNWATCHED, useGetVideoTimeContext } from './videoTime';

/** A video without controls, sized by `style`. It writes the enclosing video time record. */
export function VideoSurface({ onLoad, onProgress, onEnd, ...props }: VideoProps) {
  const [, setTime] = useGetVideoTimeContext();
  return (
    <VideoElement
      {...props}
      onLoad={(report) => {
        setTime({ ...UNWATCHED, ...report });
        onLoad?.(report);
      }}
      onProgress={(report) => {
        setTime((time) => ({ ...time, ...report }));
        onProgress?.(report);
      }}
      onEnd={() => {
        setTime((time) => ({
          ...time,
          currentTime: time.duration,
          isCompleted: time.duration > 0,
        }));
        onEnd?.();
      }}
    />
  );
}
