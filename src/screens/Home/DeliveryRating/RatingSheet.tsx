/*
 * Puts a delivery rating into a bottom sheet and switches its content from the form to the thanks.
 * All answers and saves belong to useDeliveryRating; this part decides when the sheet is visible,
 * reports that once, and picks the label of the button. The sheet opens when Home is in view and
 * no other modal holds it back. Leaving goes through rating.decline, which clears the request from
 * the store.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { DeliveryRatingTemplate } from '@/api/records/rating';
import { useIsInView } from '@/behaviour/useIsInView';
import { CmsEntityLoader } from '@/components/cms/CmsEntityLoader';
import { MOST_STARS } from '@/components/rating/StarRow';
import { Button } from '@/components/ui/buttons/Button';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { CheckCircleIcon } from '@/components/ui/icons/CheckCircleIcon';
import { CloseCrossIcon } from '@/components/ui/icons/CloseCrossIcon';
import { BottomSheet } from '@/components/ui/modals/BottomSheet';
import { useTurnToOpen } from '@/components/ui/modals/modalHold';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { selectPageEntityId } from '@/store/slices/configReducer';
import { colors } from '@/theme/colors';

import { DeliveryRatingForm } from './DeliveryRatingForm';
import { useDeliveryRating } from './useDeliveryRating';

type OfTemplate = { template: DeliveryRatingTemplate };

function Thanks({ template: { successSubmitLabels } }: OfTemplate) {
  // The banner under the thanks is set by configuration. Without an entity id for this page, only
  // the texts are shown.
  const bannerId = useAppSelector((state) => selectPageEntityId(state, 'ORDER_RATE_SUCCESS_PAGE'));
  return (
    <>
      <View style={styles.thanks}>
        <CheckCircleIcon />
        <Typography variant="title_18" style={styles.centred}>
          {successSubmitLabels?.main}
        </Typography>
        <Typography variant="caption_2" style={[styles.centred, styles.grey]}>
          {successSubmitLabels?.sub}
        </Typography>
      </View>
      {bannerId != null && (
        <View style={styles.banner}>
          <CmsEntityLoader id={bannerId} type="BANNER" />
        </View>
      )}
    </>
  );
}

export function RatingSheet({ template }: OfTemplate) {
  const t = useT();
  const rating = useDeliveryRating(template);
  const { stars, isThanked } = rating;
  // The request can arrive while another screen covers Home.
  const isShown = useTurnToOpen(useIsInView());
  // A ref, as it must outlast hiding and showing but needs no redraw. If Home is covered and comes
  // back, isShown turns true a second time and nothing more is reported.
  const wasReported = useRef(false);
  // An effect event reads the current template and rating without making them dependencies, so the
  // effect runs only when isShown changes. A template without an id reports nothing.
  const reportShown = useEffectEvent(() => template.deliveryRatingId && rating.reportShown());

  useEffect(() => {
    if (!isShown || wasReported.current) return;
    wasReported.current = true;
    reportShown();
  }, [isShown]);

  // Must match the choice of submit in useDeliveryRating: at the top number of stars the button
  // leads to the store, below it sends the feedback.
  const label =
    stars === MOST_STARS ? template.submitButtonLabelOn5Star : template.submitButtonLabel;

  // The footer goes once the thanks are shown, so feedback can't be submitted again from there.
  // Until then the button is disabled at 0 stars. A backdrop tap is ignored, which leaves the
  // cross and the sheet's own onClose, both bound to decline.
  return (
    <BottomSheet
      visible={isShown}
      closeOnBackdrop={false}
      onClose={rating.decline}
      style={styles.sheet}
      contentStyle={styles.content}
      footer={
        !isThanked && (
          <Button
            btnText={label ?? ''}
            buttonWidth="100%"
            height={56}
            borderRadius={10}
            disabled={stars === 0}
            onPress={rating.submit}
          />
        )
      }
    >
      <View style={styles.header}>
        <Typography variant="title_18" style={styles.heading}>
          {!isThanked && template.modalHeading}
        </Typography>
        <Touchable aria-label={t('common/close')} style={styles.cross} onPress={rating.decline}>
          <CloseCrossIcon />
        </Touchable>
      </View>
      {isThanked ? (
        <Thanks template={template} />
      ) : (
        <DeliveryRatingForm template={template} rating={rating} />
      )}
    </BottomSheet>
  );
}

/**
 * The heading keeps flex: 1 even when the thanks leave it empty, which holds the cross at the
 * right edge.
 */
const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  content: { paddingTop: 8, paddingBottom: 12 },
  header: { flexDirection: 'row', alignItems: 'center' },
  heading: { flex: 1 },
  cross: { padding: 10, marginRight: -10 },
  thanks: { alignItems: 'center', gap: 6, paddingBottom: 12 },
  centred: { textAlign: 'center' },
  grey: { color: colors.lightBlack },
  // A banner brings its own margins. Without its room, the cross would slide up as it arrives.
  banner: { marginHorizontal: -20, minHeight: 132 },
});
