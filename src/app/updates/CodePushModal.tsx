import { useEffect, useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';

import { lazyPart } from '@/components/ui/feedback/lazyPart';
import { ModalWindow } from '@/components/ui/modals/ModalWindow';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';

const FILL_MS = 100;

// The modal is part of every start; its ornament need not be.
const HeaderWordmark = lazyPart(
  async () => (await import('@/components/ui/pictures/HeaderWordmark')).HeaderWordmark,
  { failed: () => null },
);

function ProgressBar({ progress, label }: { progress: number; label: string }) {
  const [filled] = useState(() => new Animated.Value(progress));
  const width = filled.interpolate({
    inputRange: [0, 100],
    outputRange: ['0%', '100%'],
    extrapolate: 'clamp',
  });

  useEffect(() => {
    const filling = Animated.timing(filled, {
      toValue: progress,
      duration: FILL_MS,
      useNativeDriver: false,
    });
    filling.start();
    return () => filling.stop();
  }, [filled, progress]);

  return (
    <View role="progressbar" aria-label={label} aria-valuenow={progress} style={styles.track}>
      <Animated.View style={[styles.fill, { width }]} />
    </View>
  );
}

type Props = { progress: number; progressModal: boolean };

export function CodePushModal({ progress, progressModal }: Props) {
  const t = useT();
  const title = t('components/CodePushModal/updatingApp');

  // Not `Modal`: it stands outside the app's safe area, which toasts and the snackbar need.
  return (
    <ModalWindow visible={progressModal} animationType="slide" transparent>
      <View style={styles.panel}>
        <HeaderWordmark width={110} height={32} />
        <View style={styles.content}>
          <Image source={require('@/assets/images/codepush.gif')} style={styles.picture} />
          <Typography variant="title_18" style={styles.title}>
            {title}
          </Typography>
          <Typography style={styles.percent}>{`${progress}%`}</Typography>
          <ProgressBar progress={progress} label={title} />
        </View>
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, alignItems: 'center', padding: 32, backgroundColor: colors.white },
  content: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  picture: { width: 180, height: 180, marginBottom: 24 },
  title: { textAlign: 'center' },
  percent: { marginTop: 24, fontFamily: fontFamily.bold, fontSize: 13, color: colors.lightBlack },
  track: {
    alignSelf: 'stretch',
    height: 6,
    marginTop: 8,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: colors.mercury,
  },
  fill: { height: '100%', borderRadius: 3, backgroundColor: colors.progressGreen },
});
