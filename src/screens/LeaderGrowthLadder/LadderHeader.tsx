/*
 * Draws the top of the ladder screen: a bar with the way back and the current level's name, and
 * below it the leader's standing. Both parts read the same journey and cope with one that is still
 * empty. The bar is drawn in any case, so the leader can go back while the journey loads or after
 * it has failed.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import type { LglData } from '@/api/records/ladder';
import { BackButton } from '@/components/ui/buttons/BackButton';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { Words } from './cards/Words';
import { LeaderGrowthLadderTexts } from './hindi';
import { ViewDetails } from './ViewDetails';
import { formatLadderDate, withBoldNumbers } from './wording';

function LadderHeaderBar({ journey }: { journey: LglData }) {
  const { goBack, navigate } = useAppNavigation();
  // The current level may be missing or null. The empty object then leaves the title blank and
  // hides the way to the details.
  const data = journey.currentLevel ?? {};
  // This is the level the leader already has, so its details open unlocked, without useOpenLevel.
  const openDetails = () =>
    navigate('LeaderLadderDetails', { data, locked: false, widget: journey.widget ?? {} });

  // Number() takes text as well: "1" shows the details link. A priority of 0, null or nothing
  // hides it, since null becomes 0 and undefined becomes NaN, which is not above 0.
  return (
    <View style={styles.bar}>
      <BackButton tintColor={colors.white} onPress={goBack} alwaysEnable />
      <Typography variant="title_18" numberOfLines={1} style={styles.title}>
        {data.name}
      </Typography>
      {Number(data.priority) > 0 && (
        <ViewDetails of={data.name} color={colors.white} onPress={openDetails} />
      )}
    </View>
  );
}

export function LadderHeader({ journey }: { journey: LglData }) {
  const { name, icon, config_end_date } = journey.currentLevel ?? {};
  // When this comes out empty, the last line shows the name alone, without the word for "until".
  const lastDay = formatLadderDate(config_end_date);

  // The standing needs a name, an icon or a subtitle; an end date alone doesn't bring it up. The
  // double negation keeps an empty string from being rendered as a bare child, which React Native
  // rejects outside a text.
  return (
    <LinearGradient colors={[colors.profileGrad1, colors.profileGrad2]}>
      <LadderHeaderBar journey={journey} />
      {!!(name || icon || journey.headerSubTitle) && (
        <View style={styles.standing}>
          {!!icon && <CachedImage source={icon} resizeMode="contain" style={styles.icon} />}
          {!!journey.headerSubTitle && (
            <Typography variant="body_text_1" style={styles.line}>
              <Words words={withBoldNumbers(journey.headerSubTitle)} />
            </Typography>
          )}
          <Typography variant="body_text_2" style={[styles.line, styles.validity]}>
            {name} {lastDay && `${lastDay} ${LeaderGrowthLadderTexts.until}`}
          </Typography>
        </View>
      )}
    </LinearGradient>
  );
}

/**
 * The title takes the free width, which pushes the details link to the right edge and cuts a long
 * name to one line.
 */
const styles = StyleSheet.create({
  bar: { height: 60, flexDirection: 'row', alignItems: 'center', gap: 4, paddingRight: 12 },
  title: { flex: 1, color: colors.white },
  standing: { alignItems: 'center', gap: 4, paddingHorizontal: 24, paddingBottom: 24 },
  icon: { width: 80, height: 80, marginBottom: 8 },
  line: { textAlign: 'center', color: colors.white },
  validity: { opacity: 0.7 },
});
