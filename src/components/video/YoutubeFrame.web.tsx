import { useEffect, useRef, useState } from 'react';

import { useFrameMessages } from '@/components/ui/frames/useFrameMessages';
import { FILLING_ITS_BOX } from '@/components/ui/pictures/fillingItsBox';

import {
  embedAddress,
  LISTENING,
  LISTENING_EVERY_MS,
  saysEnded,
  YOUTUBE_ORIGIN,
  type YoutubeFrameProps,
} from './youtube';

export function YoutubeFrame(props: YoutubeFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [isCalling, setCalling] = useState(false);

  useFrameMessages(frame, (message) => {
    setCalling(false);
    if (saysEnded(message)) props.onEnded();
  });

  useEffect(() => {
    if (!isCalling) return;
    const call = () => frame.current?.contentWindow?.postMessage(LISTENING, YOUTUBE_ORIGIN);
    const timer = setInterval(call, LISTENING_EVERY_MS);
    return () => clearInterval(timer);
  }, [isCalling]);

  return (
    <iframe
      ref={frame}
      src={embedAddress(props)}
      title={props.title}
      allow={`autoplay; encrypted-media${props.preventFullScreen ? '' : '; fullscreen'}`}
      style={FILLING_ITS_BOX}
      onLoad={() => setCalling(true)}
    />
  );
}
