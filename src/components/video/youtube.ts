const AFTER_LAST_MARKER = /^.*(?:youtu.be\/|v\/|\/u\/\w\/|embed\/)(.*)$/;
const V_PARAMETER = /[?&]v=([^#&?]*)/;

export function getYoutubeVideoId(url?: string | null): string | false {
  if (typeof url !== 'string') return false;
  const [path = ''] = url.split(/[#&?]/);
  const candidates = [AFTER_LAST_MARKER.exec(path)?.[1], V_PARAMETER.exec(url)?.[1]];
  return candidates.find((id) => id && /^[\w-]{11}$/.test(id)) ?? false;
}

export const YOUTUBE_ORIGIN = 'https://www.youtube.com';

export const thumbnailAddress = (id: string) => `https://i.ytimg.com/vi/${id}/hqdefault.jpg`;

export type YoutubeFrameProps = {
  videoId: string;
  title: string;
  play: boolean;
  preventFullScreen: boolean;
  onEnded: () => void;
};

export const embedAddress = ({ videoId, play, preventFullScreen }: YoutubeFrameProps) =>
  `${YOUTUBE_ORIGIN}/embed/${videoId}?enablejsapi=1&playsinline=1&rel=0&showinfo=0` +
  `&autoplay=${play ? 1 : 0}&fs=${preventFullScreen ? 0 : 1}`;

/** The embedded player reports its state only after it was sent this. */
export const LISTENING = JSON.stringify({ event: 'listening', channel: 'widget' });

/** It may not hear at first: it is told this often until it answers. */
export const LISTENING_EVERY_MS = 250;

const ENDED = 0;

export function saysEnded(message: string) {
  try {
    const { event, info } = JSON.parse(message);
    return (event === 'onStateChange' ? info : info.playerState) === ENDED;
  } catch {
    return false;
  }
}
