import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { brownLogisticsEvents } from '@/analytics/eventGroups';
import type { LogisticsVideoInfo } from '@/api/records/brownLogistics';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { VideoElement } from '@/components/video/VideoElement';
import { VideoPlayer } from '@/components/video/VideoPlayer';
import { GetVideoTimeContextProvider } from '@/components/video/videoTime';
import { VideoWindow } from '@/components/video/VideoWindow';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { BrownOrderTitle } from './BrownOrderTitle';

type Props = { videoInfo?: LogisticsVideoInfo | null; enableLogisticsInfoModal: () => void };

function Film({ url }: { url: string }) {
  const t = useT();
  const [isPlaying, setIsPlaying] = useState(false);

  function play() {
    setIsPlaying(true);
    trackEvent(brownLogisticsEvents.video_show_click, {});
  }

  function close() {
    setIsPlaying(false);
    trackEvent(brownLogisticsEvents.video_confirm_btn_click, {});
  }

  return (
    <>
      <Touchable aria-label={t('components/Video/play')} style={styles.still} onPress={play}>
        <View style={styles.frame}>
          <VideoElement
            key={url}
            paused
            muted
            videoLink={url}
            resizeMode="cover"
            style={styles.video}
          />
        </View>
        <View style={styles.play}>
          <Icon filled name="play" size={14} color={colors.white} />
        </View>
      </Touchable>
      <VideoWindow visible={isPlaying} onClose={close}>
        <GetVideoTimeContextProvider>
          <VideoPlayer videoLink={url} />
        </GetVideoTimeContextProvider>
      </VideoWindow>
    </>
  );
}

/** The shown tab's film, and the way to the info sheet. */
export function LogisticsInfoVideo({ videoInfo, enableLogisticsInfoModal }: Props) {
  if (!videoInfo) return null;
  const { url, title, cta } = videoInfo;

  function showInfo() {
    trackEvent(brownLogisticsEvents.more_info_btn_click, {});
    enableLogisticsInfoModal();
  }

  return (
    <View style={styles.strip}>
      {!!url && <Film url={url} />}
      <View style={styles.texts}>
        <BrownOrderTitle title={title} />
        {!!cta && (
          <Touchable hitSlop={8} style={styles.link} onPress={showInfo}>
            <Typography variant="body_text_4" numberOfLines={3} style={styles.cta}>
              {cta}
            </Typography>
            <ChevronRightIcon strokeColor={colors.primary} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', gap: 20, padding: 16, paddingBottom: 8 },
  still: {
    ...centred,
    width: 80,
    height: 80,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.extraLightBlack,
  },
  frame: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  video: { width: 80, height: 80 },
  play: {
    ...centred,
    width: 30,
    height: 30,
    borderWidth: 2,
    borderRadius: 15,
    borderColor: colors.white,
    backgroundColor: colors.mediumBlack,
  },
  texts: { flex: 1 },
  link: { flexDirection: 'row', alignItems: 'center', paddingVertical: 4 },
  cta: { flexShrink: 1, color: colors.primary },
});
