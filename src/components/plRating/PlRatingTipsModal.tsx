import { ScrollView, StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/ui/buttons/IconButton';
import { Icon } from '@/components/ui/icons/Icon';
import { BottomSheet } from '@/components/ui/modals/BottomSheet';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors, designColors } from '@/theme/colors';

import { MEDAL_HEIGHT, MedalPicture } from './MedalPicture';
import { type Rating, starsOf } from './rating';
import { RatingTimeline } from './RatingTimeline';

const WORDS = ['VeryBad', 'Bad', 'Average', 'Good', 'VeryGood'] as const;
const TIP_ICONS = ['users', 'cart', 'calendar', 'comment', 'star', 'truck'] as const;
const OVERHANG = 100;

type Props = { visible?: boolean; setVisible: (visible: boolean) => void; rating?: Rating };

/** The leader's rating in a word and in stars, and six ways to raise it. */
export function PlRatingTipsModal({ visible = true, setVisible, rating }: Props) {
  const t = useT();
  const word = WORDS[(starsOf(rating) ?? 0) - 1];
  const close = () => setVisible(false);

  return (
    <BottomSheet
      visible={visible}
      onClose={close}
      scrolls={false}
      style={styles.sheet}
      contentStyle={styles.content}
      testID="rating-tips"
    >
      <View style={styles.medal}>
        <MedalPicture />
      </View>
      <Typography role="heading" variant="title_20" style={styles.title}>
        {t('components/PlRating/yourRating')}
      </Typography>
      <ScrollView contentContainerStyle={styles.scrolled}>
        <Typography variant="title_18_regular" style={styles.word}>
          {word && t(`components/TipsPlRating/Comment/${word}`)}
        </Typography>
        <RatingTimeline rating={rating} />
        <Typography variant="subtitle_16" style={styles.advice}>
          {t('components/PlRating/someTips')}
        </Typography>
        {TIP_ICONS.map((icon, index) => (
          <View key={icon} style={[styles.tip, index > 0 && styles.divided]}>
            <View style={styles.disc}>
              <Icon name={icon} size={18} color={colors.darkGreen} />
            </View>
            <Typography variant="body_text_3" style={styles.tipText}>
              {t(`components/TipsPlRating/tip${index + 1}`)}
            </Typography>
          </View>
        ))}
      </ScrollView>
      <IconButton name="close" label={t('common/close')} onPress={close} style={styles.cross} />
    </BottomSheet>
  );
}

const divider = { borderTopWidth: 1, borderTopColor: designColors.gray7 };

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    maxHeight: '100%',
    marginTop: OVERHANG,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'visible',
  },
  content: { padding: 0, paddingTop: MEDAL_HEIGHT - OVERHANG + 4 },
  medal: { position: 'absolute', top: -OVERHANG, alignSelf: 'center', pointerEvents: 'none' },
  cross: { position: 'absolute', top: 9, right: 9 },
  title: { textAlign: 'center', color: colors.mediumBlack },
  scrolled: { paddingHorizontal: 20, paddingBottom: 10 },
  word: { marginBottom: 8, textAlign: 'center', color: colors.lightBlack },
  advice: {
    ...divider,
    marginTop: 14,
    paddingTop: 12,
    paddingBottom: 2,
    color: colors.mediumBlack,
  },
  tip: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 7 },
  divided: divider,
  disc: { padding: 7, borderRadius: 16, backgroundColor: designColors.green3 },
  tipText: { flex: 1, color: colors.mediumBlack },
});
