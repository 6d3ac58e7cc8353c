import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { NamedWidget } from '@/components/cms/NamedWidget';
import { GetVideoTimeContextProvider, useGetVideoTimeContext } from '@/components/video/videoTime';
import { useAppSelector } from '@/store/hooks';
import { selectAppSettings } from '@/store/slices/configReducer';

import { noteVideoWatched } from './useOnboardingVideo';

function WatchedVideo() {
  const video_link = useAppSelector((state) => selectAppSettings(state).OB_VIDEO_URL ?? '');
  const [{ isCompleted }] = useGetVideoTimeContext();

  useEffect(() => {
    if (isCompleted) void noteVideoWatched();
  }, [isCompleted]);

  return (
    <NamedWidget
      name="VideoBanner"
      inputs={{ title_ref: 'Homepage Video', video_link, fromHome: true }}
    />
  );
}

/** Heads the feed in a leader's first sessions, until it has been watched to its end. */
export function OnboardingVideoBlock() {
  return (
    <View style={styles.block}>
      <GetVideoTimeContextProvider>
        <WatchedVideo />
      </GetVideoTimeContextProvider>
    </View>
  );
}

const styles = StyleSheet.create({ block: { paddingVertical: 10 } });
