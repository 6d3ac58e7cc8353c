import { type ErrorInfo, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { Button } from '@/components/ui/buttons/Button';
import { Typography } from '@/components/ui/text/Typography';
import { lifecycle } from '@/platform/lifecycle';
import { appVersion } from '@/platform/settings';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { colors } from '@/theme/colors';

import { AppTexts } from './hindi';

export type Failure = { error: Error; info: ErrorInfo };

function BrokenPhone() {
  return (
    <Svg width={160} height={160} viewBox="0 0 160 160">
      <Circle cx={80} cy={80} r={76} fill={colors.askLocationBg} />
      <Rect
        x={48}
        y={26}
        width={64}
        height={108}
        rx={12}
        fill={colors.white}
        stroke={colors.mediumBlack}
        strokeWidth={4}
      />
      <Path
        d="M64 64l9 9m0-9l-9 9m23-9l9 9m0-9l-9 9M67 100q13-13 26 0"
        fill="none"
        stroke={colors.mediumBlack}
        strokeWidth={4}
        strokeLinecap="round"
      />
    </Svg>
  );
}

// Its texts are fixed: the dictionaries may be what failed.
export function FallbackComponent({ error, info }: Failure) {
  const { phone_number } = useAppSelector(selectUser);

  useEffect(() => {
    // The app may have failed before its first screen took the splash away.
    lifecycle.hideSplash();
    trackEvent('Bugsnag error screen', { error: String(error), info });
  }, [error, info]);

  return (
    <View style={styles.screen}>
      <BrokenPhone />
      <Typography variant="caption_3" style={styles.caption}>
        {`${phone_number ?? ''} - [${appVersion}]`}
      </Typography>
      <Typography variant="subtitle_16">{AppTexts.appFailed}</Typography>
      <View style={styles.button}>
        <Button btnText={AppTexts.tryAgain} buttonWidth="100%" onPress={lifecycle.restart} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 24,
    backgroundColor: colors.white,
  },
  caption: { color: colors.lightBlack },
  button: { alignSelf: 'stretch', marginTop: 12 },
});
