/*
 * Lays out the request for the device's position: a picture, two facts and the reason in the
 * scrolling part, and the button in a footer. The work is done in useLocationCheck, and the screen
 * reflects its state: 'denied' opens the explaining dialog, 'never_ask_again' adds a link to the
 * search, and isBusy marks the button as submitting.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { LOCATION_EVENTS } from '@/analytics/eventGroups';
import { useAfterOpening } from '@/components/location/useAfterOpening';
import { Button } from '@/components/ui/buttons/Button';
import { TextButton } from '@/components/ui/buttons/TextButton';
import { Icon } from '@/components/ui/icons/Icon';
import type { IconName } from '@/components/ui/icons/iconPaths';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';
import { accentFont, fontSize } from '@/theme/typography';

import { CitiesPicture } from './CitiesPicture';
import { LocationPermissionModal } from './LocationPermissionModal';
import { useLocationCheck } from './useLocationCheck';

/**
 * Passed to the text as a parameter, so the figure is kept here and not in each translation.
 */
const CITIES = 30;
const THOUSANDS_OF_PARTNERS = 20;

/**
 * The caller sets the indent, 20 for the first fact and 36 for the second, so the rows step to the
 * right. The text may shrink, which makes a long one wrap within the row instead of running past
 * its edge.
 */
function Fact({ icon, text, indent }: { icon: IconName; text: string; indent: number }) {
  return (
    <View style={[styles.fact, { marginLeft: indent }]}>
      <View style={styles.badge}>
        <Icon name={icon} size={20} color={colors.primary} />
      </View>
      <Typography variant="title_18_semi" style={styles.factText}>
        {text}
      </Typography>
    </View>
  );
}

/** Asks a new leader for the device's position, to learn whether the area is served. */
export function LocationWithoutAddress() {
  const t = useT();
  // check serves as the press handler of both the button and the dialog. It reads only isRetry
  // from its argument, which a press event does not have, so a press counts as a first try.
  const { check, searchInstead, permission, isBusy } = useLocationCheck();
  useAfterOpening(() => trackEvent(LOCATION_EVENTS.LANDING));

  // The footer stands outside the ScrollView, so the button stays in reach however long the
  // content is. The dialog stays mounted and only its visible changes: a new check clears the
  // permission first, which closes it while the phone is asked again.
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <CitiesPicture />
        <Fact
          icon="location"
          indent={20}
          text={t('screens/LocationWithoutAddress/index/moreCityService', { number: CITIES })}
        />
        <Fact
          icon="users"
          indent={36}
          text={t('screens/LocationWithoutAddress/index/pelorinParters', {
            number: THOUSANDS_OF_PARTNERS,
          })}
        />
        <View style={styles.request}>
          <Typography style={styles.requestText}>
            {t('screens/LocationWithoutAddress/index/knowYourPelorin')}
          </Typography>
        </View>
      </ScrollView>
      <View style={styles.footer}>
        {permission === 'never_ask_again' && (
          <TextButton label={t('screens/Location/index/searchLocation')} onPress={searchInstead} />
        )}
        <Button
          btnText={t('screens/LocationWithoutAddress/index/locationType')}
          IconRight={<Icon name="locate" color={colors.white} style={styles.buttonIcon} />}
          fontFamily={accentFont.mulishBold}
          fontSize={fontSize.xl}
          buttonWidth="100%"
          height={54}
          borderRadius={12}
          containerStyle={styles.button}
          isSubmitting={isBusy}
          onPress={check}
        />
      </View>
      <LocationPermissionModal visible={permission === 'denied'} onAllow={check} />
    </View>
  );
}

/**
 * The content and the request both grow, so the request is centred in whatever height the facts
 * leave.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 16, marginRight: 12 },
  badge: { padding: 8, borderRadius: 18, backgroundColor: colors.askLocationBg },
  factText: { flexShrink: 1, color: colors.mediumBlack },
  request: { flexGrow: 1, justifyContent: 'center', padding: 24 },
  requestText: { fontSize: 22, lineHeight: 34, textAlign: 'center', color: colors.mediumBlack },
  footer: { alignItems: 'center', gap: 8, paddingBottom: 20 },
  button: { width: '90%' },
  buttonIcon: { marginLeft: 10 },
});
