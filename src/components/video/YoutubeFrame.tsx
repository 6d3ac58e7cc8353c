import { PhoneWebView } from '@/components/ui/frames/PhoneWebView';
import { APPLINK_PREFIX } from '@/platform/settings';

import {
  embedAddress,
  LISTENING,
  LISTENING_EVERY_MS,
  saysEnded,
  YOUTUBE_ORIGIN,
  type YoutubeFrameProps,
} from './youtube';

const pageAround = (address: string) => `<!doctype html>
<meta name="viewport" content="width=device-width,initial-scale=1">
<body style="margin:0;background:#000">
<iframe src="${address}" allow="autoplay; encrypted-media; fullscreen" style="position:fixed;width:100%;height:100%;border:0"></iframe>
<script>
var calling = setInterval(function () { frames[0].postMessage('${LISTENING}', '${YOUTUBE_ORIGIN}'); }, ${LISTENING_EVERY_MS});
addEventListener('message', function (event) {
  if (event.source !== frames[0]) return;
  clearInterval(calling);
  ReactNativeWebView.postMessage(event.data);
});
</script>`;

export function YoutubeFrame(props: YoutubeFrameProps) {
  return (
    <PhoneWebView
      // The player refuses a page that has no https origin to name.
      source={{ html: pageAround(embedAddress(props)), baseUrl: APPLINK_PREFIX }}
      title={props.title}
      mediaPlaybackRequiresUserAction={false}
      allowsFullscreenVideo={!props.preventFullScreen}
      onMessage={(message) => saysEnded(message) && props.onEnded()}
    />
  );
}
