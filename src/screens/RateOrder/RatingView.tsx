/*
 * Shows the form of a rating: the stars, a word for them, a prompt, the options that suit them and
 * the button to submit. Stars and chosen options live here, begin with the values of the props and
 * go to the caller on submit. The options are loaded as one list, and a change of stars only
 * filters it anew. Changes to stars and options go through the guard for a form that is being
 * sent.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { getPlReviewOptions } from '@/api/ratings';
import { type Id, recordsIn } from '@/api/reply';
import { useLoad } from '@/behaviour/useLoad';
import { RatingMapping } from '@/components/orders/RatingMapping';
import { ReasonChips } from '@/components/rating/ReasonChips';
import { StarRow } from '@/components/rating/StarRow';
import { Button } from '@/components/ui/buttons/Button';
import { Loaded } from '@/components/ui/feedback/Loaded';
import { useUnlessSending } from '@/components/ui/forms/Form';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { getEnglishDayMonthYear } from '@/i18n/dates';
import { colors } from '@/theme/colors';

type Props = {
  firstStars: number;
  firstOptions: Id[];
  deliveredAt: Date;
  /**
   * The button's handler returns this promise, so it should settle only when the sending is over.
   */
  onSubmit: (stars: number, options: Id[]) => Promise<void>;
};

/**
 * No star gets a neutral prompt, 1 to 3 ask what was bad, and 4 or more ask what was good.
 */
function promptOf(stars: number) {
  if (stars === 0) return 'components/RatingView/tellUsAboutGoodOrBad';
  return stars > 3
    ? 'components/RatingView/tellUsAboutGood'
    : 'components/RatingView/tellUsAboutBad';
}

export function RatingView({ firstStars, firstOptions, deliveredAt, onSubmit }: Props) {
  const t = useT();
  const unlessSending = useUnlessSending();
  const [stars, setStars] = useState(firstStars);
  const [chosen, setChosen] = useState(firstOptions);
  const options = useLoad(getPlReviewOptions);
  // This word is both the heading and the filter for the options, whose type must equal it
  // exactly. Translating it here would leave the list of options empty.
  const label = RatingMapping[stars];
  const day = getEnglishDayMonthYear(deliveredAt);

  function changeStars(count: number) {
    // The options belong to the word for the stars, so a choice kept from before would be sent
    // although its chip is no longer shown. Pressing the same star again clears the choice as
    // well.
    setChosen([]);
    setStars(count);
  }

  // The button stands outside the scrolling part and so stays in reach below a long list of
  // options. It is disabled below one star, which makes a star necessary but an option not. The
  // filter tests the word first, so that with no word an option without a type can't match it.
  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <Typography variant="title_18" style={styles.centred}>
          {t('components/RatingView/youCanRateUs')}
        </Typography>
        <Typography variant="body_text_3" style={styles.hint}>
          {day} {t('components/RatingView/rateDelivery')}
        </Typography>
        <Typography variant="heading_24" aria-live="polite" style={styles.label}>
          {label}
        </Typography>
        <StarRow stars={stars} onChange={unlessSending(changeStars)} />
        <Typography variant="subtitle_16" style={styles.prompt}>
          {t(promptOf(stars))}
        </Typography>
        <Typography variant="body_text_3" style={styles.hint}>
          {t('components/RatingView/youCanSelectOneOrMultiIssues')}
        </Typography>
        <View style={styles.options}>
          <Loaded compact load={options}>
            {(all) => (
              <ReasonChips
                reasons={recordsIn(all)
                  .filter(({ type }) => label && type === label)
                  .map(({ id, value }) => ({ value: id, label: value }))}
                chosen={chosen}
                onChange={unlessSending(setChosen)}
              />
            )}
          </Loaded>
        </View>
      </ScrollView>
      <Button
        btnText={t('components/RatingView/submit')}
        buttonWidth="100%"
        height={56}
        borderRadius={10}
        disabled={stars < 1}
        containerStyle={styles.submit}
        onPress={() => onSubmit(stars, chosen)}
      />
    </>
  );
}

/**
 * The page's bottom padding is small because the button below brings 16 of its own around it.
 */
const styles = StyleSheet.create({
  page: { gap: 4, paddingHorizontal: 16, paddingTop: 24, paddingBottom: 8 },
  centred: { textAlign: 'center' },
  hint: { textAlign: 'center', color: colors.lightBlack },
  // Its room is kept at no star, so that the stars stay under the finger.
  label: { minHeight: 36, marginTop: 16, textAlign: 'center' },
  prompt: { marginTop: 20, textAlign: 'center' },
  options: { marginTop: 12 },
  submit: { padding: 16 },
});
