/*
 * Heads a step of the shop setup with its count, heading and subheading, all centred.
 */
import { StyleSheet, View } from 'react-native';

import type { StepTexts } from '@/api/records/leader';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

export function StepHeading({ step, texts }: { step: 1 | 2; texts?: StepTexts | null }) {
  // The number is nested in the line so that it alone is green: step 1 reads "1/2 Step". Missing
  // texts leave the heading and subheading empty, but the count still shows.
  return (
    <View>
      <Typography variant="body_text_2" style={styles.aside}>
        <Typography variant="body_text_2" style={styles.step}>
          {step}
        </Typography>
        /2 Step
      </Typography>
      <Typography role="heading" variant="title_20" style={styles.heading}>
        {texts?.heading}
      </Typography>
      <Typography variant="body_text_3" style={styles.aside}>
        {texts?.subheading}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  step: { color: colors.plain_green },
  heading: { marginVertical: 2, textAlign: 'center', color: colors.mediumBlack },
  aside: { textAlign: 'center', color: colors.lightBlack },
});
