import type { PlaybackReports } from './ControlledVideoPlayer';
import { VideoWindow } from './VideoWindow';

type Props = PlaybackReports & {
  show: boolean;
  setShow: (show: boolean) => void;
  video_link?: string | null;
  hideCloseIcon?: boolean;
};

export function VideoModal({ show, setShow, ...video }: Props) {
  return <VideoWindow {...video} visible={show} onClose={() => setShow(false)} />;
}
