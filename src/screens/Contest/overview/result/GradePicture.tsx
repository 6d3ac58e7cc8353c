import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme/colors';

import { LeaderPhoto } from '../LeaderPhoto';
import { Crown, NearMiss, Rays, Ribbon } from './resultDrawings';

export const PERFROMANCE_TYPES = { BAD: 'BAD', GOOD: 'GOOD', EXCELLENT: 'EXCELLENT' } as const;

export function GradePicture({ performance }: { performance: string }) {
  if (performance === PERFROMANCE_TYPES.BAD) {
    return (
      <View style={styles.area}>
        <NearMiss />
      </View>
    );
  }
  return (
    <View style={styles.area}>
      <View style={styles.rays}>
        <Rays />
      </View>
      <LeaderPhoto size={85} frameSize={96} frameColor={colors.photoFrameGold} />
      {performance === PERFROMANCE_TYPES.EXCELLENT && (
        <View style={styles.crown}>
          <Crown />
        </View>
      )}
      <View style={styles.ribbon}>
        <Ribbon />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', paddingTop: 40 },
  rays: { position: 'absolute', top: 23, left: 0, right: 0 },
  crown: { position: 'absolute', top: 14 },
  ribbon: { marginTop: -10 },
});
