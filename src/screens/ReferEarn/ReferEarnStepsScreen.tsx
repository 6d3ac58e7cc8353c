/*
 * Explains how referring works through pictures from the service: the steps in the reader's
 * language and the cities where it is offered. The ids of the pictures come first, and the
 * pictures are asked for once all the ids are there. Heading and button need neither, so the page
 * is of use without them.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { LoadingView } from '@/components/ui/feedback/LoadingView';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { unlessText } from '@/routes/params';
import { useRouteParams } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/auth';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

import { picturesOf, useEntityId, useLoadBySettings } from './loads';
import { ReferNowButton } from './ReferNowButton';

export function ReferEarnStepsScreen() {
  const t = useT();
  const { wa } = useRouteParams<'ReferEarnStepsScreen'>();
  const language = useAppSelector(selectLanguage);
  // The order matters, as the loaded pictures are unpacked in the same one further down.
  const ids = [
    useEntityId('REFER_STEPS_HI'),
    useEntityId('REFER_STEPS_EN'),
    useEntityId('REFERRAL_CITIES_BG_PAGE'),
  ];
  const hasIds = ids.every(Boolean);
  // A single missing id means that no picture is asked for, and the load ends with an empty list.
  const load = useLoadBySettings(async () => (hasIds ? picturesOf(ids) : []), [ids, language]);
  // Without data all three are undefined, and each picture is simply left out below.
  const [hindi, english, cities] = load.data ?? [];
  // Any language other than English gets the Hindi steps.
  const steps = language === 'en' ? english : hindi;

  // The loading view is held back while an id is missing, because a reader would otherwise wait
  // for pictures that nobody has asked for.
  if (hasIds && load.isLoading) return <LoadingView />;
  return (
    <View style={styles.screen}>
      <ScreenHeader headertitle={t('screens/ReferStepScreen/earnMethod')} hideShadow />
      <ScrollView>
        {!!steps && <CachedImage source={steps} resizeMode="contain" style={styles.steps} />}
        <Typography role="heading" variant="title_18" style={styles.heading}>
          {t('screens/ReferStepScreen/referInAvailableCities')}
        </Typography>
        {!!cities && <CachedImage source={cities} resizeMode="contain" style={styles.cities} />}
        <View style={styles.band}>
          <ReferNowButton on="stepsPage" wa={unlessText(wa)} />
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * The height of the cities goes through normalize, while that of the steps is fixed. Both pictures
 * are fitted whole into their boxes.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  steps: { height: 370 },
  heading: { padding: 16, color: colors.mediumBlack },
  cities: { height: normalize(435), borderRadius: 10 },
  band: { backgroundColor: colors.primaryBg },
});
