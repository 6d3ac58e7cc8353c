/*
 * Shows a level's terms as a card, with one row for each line that termLines finds and a bullet
 * before those that began with a star.
 */
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { ladderStyles } from '../cards/ladderStyles';
import { termLines } from '../wording';

export function TnC({ tnc }: { tnc?: string | null }) {
  const t = useT();
  // Missing terms still give a card with its heading: termLines turns null into a single empty
  // line, which becomes one blank row.
  return (
    <View style={ladderStyles.card}>
      <Typography role="heading" variant="title_18" style={styles.title}>
        {t('components/LGL/TnC/TnC')}
      </Typography>
      {termLines(tnc).map(({ text, isBullet }, index) => (
        <View key={index} style={[ladderStyles.bullet, isBullet ? styles.bullet : styles.plain]}>
          {isBullet && <Typography variant="caption_1">•</Typography>}
          <Typography variant="body_text_3" style={ladderStyles.rowText}>
            {text}
          </Typography>
        </View>
      ))}
    </View>
  );
}

/**
 * The least height of a plain row keeps an empty line visible as a gap.
 */
const styles = StyleSheet.create({
  title: { marginBottom: 8, color: colors.mediumBlack },
  bullet: { marginBottom: 5 },
  plain: { minHeight: 20, marginBottom: 3 },
});
