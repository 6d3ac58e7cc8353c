import { lazyPart } from '@/components/ui/feedback/lazyPart';
import { useAppSelector } from '@/store/hooks';
import { selectDelayedData } from '@/store/slices/delayedDataReducer';

// Nobody waits for it: the service asks again at the next start.
const RatingSheet = lazyPart(async () => (await import('./RatingSheet')).RatingSheet, {
  failed: () => null,
});

/** Asks for the rating of a delivery, when the data that Home loads late say so. */
export function DeliveryRatingModal() {
  const request = useAppSelector((state) => selectDelayedData(state).deliveryRatingDetails);
  if (!request?.shouldShowDeliveryRatingModal) return null;
  const template = request.deliveryRatingTemplate ?? {};
  return <RatingSheet key={template.deliveryRatingId} template={template} />;
}
