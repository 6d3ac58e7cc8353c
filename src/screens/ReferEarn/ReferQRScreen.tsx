/*
 * Shows the picture found at the `referralLink` route parameter, under a heading and a hint. The
 * address comes from the screen that navigates here, so this one asks for nothing but the picture;
 * without an address the texts stand alone.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useRouteParams } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { BackRow } from './BackRow';
import { trackReferral } from './events';

export function ReferQRScreen() {
  const t = useT();
  const { referralLink } = useRouteParams<'ReferQRScreen'>();
  // The empty dependency list ties the report to the mount, so later renders send nothing. `void`
  // drops the return value, because React would take a returned value for the effect's clean-up.
  useEffect(() => void trackReferral('qr'), []);

  return (
    <View style={styles.screen}>
      <BackRow />
      <View style={styles.content}>
        <Typography role="heading" variant="title_18" style={styles.title}>
          {t('screens/ReferORScreen/referScan')}
        </Typography>
        <Typography variant="body_text_3" style={styles.subtitle}>
          {t('screens/ReferORScreen/scanAppDownload')}
        </Typography>
        {!!referralLink && (
          <CachedImage
            source={referralLink}
            resizeMode="contain"
            style={styles.code}
            testID="referral_qr"
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 24,
    paddingBottom: 66,
  },
  title: { textAlign: 'center', color: colors.mediumBlack },
  subtitle: { marginTop: 4, textAlign: 'center', color: colors.lightBlack },
  code: { width: 200, height: 200, marginTop: 40 },
});
