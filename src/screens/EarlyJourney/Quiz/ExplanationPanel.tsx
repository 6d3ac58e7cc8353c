import { StyleSheet } from 'react-native';

import type { EarlyJourneyQuestion } from '@/api/records/questions';
import { ArrowButton } from '@/components/ui/buttons/ArrowButton';
import { FadeIn } from '@/components/ui/motion/FadeIn';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';

type Props = { footer: EarlyJourneyQuestion['footer']; isWaiting: boolean; onNext: () => unknown };

export function ExplanationPanel({ footer, isWaiting, onNext }: Props) {
  return (
    <FadeIn rise={60} style={styles.panel}>
      {!!footer.image && (
        <CachedImage source={{ uri: footer.image }} resizeMode="contain" style={styles.picture} />
      )}
      <Typography variant="body_text_1" style={styles.text}>
        {footer.text}
      </Typography>
      <ArrowButton
        btnText={footer.ctaText}
        buttonColor={colors.white}
        textColor={colors.plain_green}
        loaderColor={colors.plain_green}
        fontFamily={fontFamily.semiBold}
        fontSize={16}
        isSubmitting={isWaiting}
        onPress={onNext}
      />
    </FadeIn>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: 14,
    padding: 16,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.plain_green,
  },
  picture: { position: 'absolute', top: -100, right: 16, width: 100, height: 100 },
  text: { fontFamily: fontFamily.bold, color: colors.white },
});
