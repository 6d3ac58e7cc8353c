/*
 * Draws the questions of a delivery rating and keeps no answers itself: stars, reasons and
 * feedback come from the rating object, and each change goes back to it. The number of stars
 * decides how much is asked. The texts come from the template, whose reasons wait while the
 * delayed data are being fetched.
 */
import { StyleSheet, View } from 'react-native';

import type { DeliveryRatingTemplate } from '@/api/records/rating';
import { recordsIn } from '@/api/reply';
import { ReasonChips } from '@/components/rating/ReasonChips';
import { MOST_STARS, StarRow } from '@/components/rating/StarRow';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { TextBox } from '@/components/ui/forms/TextBox';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { STATE_STATUS } from '@/store/actionTypes';
import { useAppSelector } from '@/store/hooks';
import { selectDelayedData } from '@/store/slices/delayedDataReducer';
import { colors } from '@/theme/colors';

import type { OpenRating } from './useDeliveryRating';

/**
 * In characters, enforced by the text box while typing.
 */
const LONGEST_FEEDBACK = 100;

type Props = { template: DeliveryRatingTemplate; rating: OpenRating };

export function DeliveryRatingForm({ template, rating }: Props) {
  const { stars } = rating;
  // True from one star up to one below the top. With five stars as the top, 3 asks for reasons and
  // feedback, while 0 and 5 ask for neither.
  const asksWhy = stars > 0 && stars < MOST_STARS;
  const isFetching = useAppSelector(
    (state) => selectDelayedData(state).status === STATE_STATUS.FETCHING,
  );

  // Star labels are looked up by the number of stars itself, so 3 stars read entry 3, and entry 0
  // is never read. During a fetch a spinner stands in for the reason chips; the feedback box
  // stays. Going to the top and back hides that box but not its text, because changing the stars
  // leaves rating.feedback alone.
  return (
    <View style={styles.form}>
      <View style={styles.status}>
        <Icon name="checkCircle" size={18} color={colors.progressGreen} />
        <Typography variant="body_text_3" style={styles.date}>
          <Typography variant="body_text_2" style={styles.delivered}>
            {template.deliveryStatus}
          </Typography>{' '}
          | {template.deliveredDate}
        </Typography>
      </View>
      {stars > 0 && (
        <Typography variant="title_18_semi" aria-live="polite" style={styles.centred}>
          {template.starLabels?.[stars]}
        </Typography>
      )}
      <StarRow stars={stars} onChange={rating.changeStars} />
      {asksWhy && <Typography variant="subtitle_16">{template.ReasonsHeading}</Typography>}
      {stars > 0 && isFetching && <Spinner size="small" />}
      {asksWhy && !isFetching && (
        <ReasonChips
          reasons={recordsIn(template.reasons)}
          chosen={rating.reasons}
          onChange={rating.changeReasons}
        />
      )}
      {asksWhy && (
        <>
          <Typography variant="subtitle_16">{template.feedbackLabel}</Typography>
          <TextBox
            aria-label={template.feedbackLabel ?? undefined}
            placeholder={template.feedbackPlaceholder ?? undefined}
            maxLength={LONGEST_FEEDBACK}
            value={rating.feedback}
            onChangeText={rating.setFeedback}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 10 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  date: { flexShrink: 1, color: colors.lightBlack },
  delivered: { color: colors.progressGreen },
  centred: { textAlign: 'center' },
});
