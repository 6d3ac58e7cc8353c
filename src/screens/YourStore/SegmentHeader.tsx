/*
 * Draws the coloured head of a segment, with the back button, its words, two figures and a picture
 * on a gradient. Everything shown comes from the cohort passed in. The segment's colours make the
 * gradient, and whether there is a first colour decides the ink that the words, the divider and
 * the back button share.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { type CustomerCohort, sizeOfCohort } from '@/api/records/customer';
import { rupees } from '@/api/records/money';
import { listOf } from '@/api/reply';
import { BackButton } from '@/components/ui/buttons/BackButton';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

export function SegmentHeader({ cohort }: { cohort: CustomerCohort }) {
  const t = useT();
  const { goBack } = useAppNavigation();
  // Empty entries are dropped first, so `from` is the first usable colour: ["", "red", "blue"]
  // gives "red" and "blue". With no colours, `from` and `to` are undefined and `further` is an
  // empty array.
  const [from, to, ...further] = listOf(cohort.bg_colors).filter(Boolean);
  // Without colours the ground is white, and white words would be lost on it.
  const ink = { color: from ? colors.white : colors.mediumBlack };
  // LinearGradient needs at least two colours. A lone "red" therefore becomes red to red, an even
  // ground, and no colour at all becomes white to white; three or more are kept in their order.
  const start = from ?? colors.white;

  // A plain function called during render, not a component, so it must not use hooks. It reads
  // `ink` from outside, which keeps both figures in the colour of the other words.
  const figure = (value: string | number, label: string) => (
    <View>
      <Typography variant="title_18" style={ink}>
        {value}
      </Typography>
      <Typography variant="caption_2" style={ink}>
        {label}
      </Typography>
    </View>
  );

  // Equal y values make the gradient run from left to right. The title is left out when empty, so
  // no heading without words is rendered, and a size that is not a usable number is shown as 0.
  return (
    <LinearGradient
      colors={[start, to ?? start, ...further]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.card}
    >
      <View style={styles.left}>
        <BackButton tintColor={ink.color} onPress={goBack} />
        <View style={styles.words}>
          {!!cohort.title && (
            <Typography role="heading" variant="title_20" style={ink}>
              {cohort.title}
            </Typography>
          )}
          <Typography variant="body_text_3" style={[ink, styles.faint]}>
            {cohort.sub_title}
          </Typography>
          <View style={styles.figures}>
            {figure(
              sizeOfCohort(cohort) || 0,
              t('screens/YourStore/CustomerSegmentList/customers'),
            )}
            <View style={[styles.divider, { backgroundColor: ink.color }]} />
            {figure(rupees(cohort.sales), t('screens/YourStore/CustomerSegmentList/earning'))}
          </View>
        </View>
      </View>
      <View style={styles.right}>
        <CachedImage source={{ uri: cohort.image }} resizeMode="contain" style={styles.picture} />
      </View>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', paddingTop: 10, paddingBottom: 16 },
  left: { width: '60%' },
  right: { width: '40%', alignItems: 'center', justifyContent: 'flex-end' },
  words: { paddingLeft: 16 },
  faint: { opacity: 0.75 },
  figures: { flexDirection: 'row', gap: 16, marginTop: 12 },
  divider: { width: 1, opacity: 0.5 },
  picture: { width: 120, height: 120 },
});
