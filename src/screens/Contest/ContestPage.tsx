import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BackButton } from '@/components/ui/buttons/BackButton';
import { RingSpinner } from '@/components/ui/feedback/RingSpinner';
import { Gradient } from '@/components/ui/pictures/Gradient';
import { Typography } from '@/components/ui/text/Typography';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { contestStyles } from './contestStyles';

const SKY = [{ color: colors.skyBlue }, { color: colors.veryLightSkyBlue }];

type Props = PropsWithChildren<{ title: string; right?: ReactNode; underSky?: boolean }>;

export function ContestPage({ title, right, underSky, children }: Props) {
  const { goBack } = useAppNavigation();
  return (
    <View style={styles.page}>
      <View style={styles.header}>
        {underSky && <Gradient stops={SKY} />}
        <BackButton onPress={goBack} />
        <Typography
          role="heading"
          variant="title_18"
          numberOfLines={1}
          style={[contestStyles.wide, contestStyles.dark]}
        >
          {title}
        </Typography>
        {right}
      </View>
      {children}
    </View>
  );
}

export function ContestSpinner() {
  return (
    <View style={[styles.page, styles.centred]}>
      <RingSpinner />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  centred: { alignItems: 'center', justifyContent: 'center' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 56, paddingRight: 16 },
});
