import { type RefObject, useEffect, useEffectEvent } from 'react';

/** In the browser: hears, as text, what that frame's own window posts, and nothing else. */
export function useFrameMessages(
  frame: RefObject<HTMLIFrameElement | null>,
  onMessage: (text: string) => void,
) {
  const receive = useEffectEvent(({ source, data }: MessageEvent) => {
    if (!source || source !== frame.current?.contentWindow || data === undefined) return;
    onMessage(typeof data === 'string' ? data : JSON.stringify(data));
  });

  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);
}
