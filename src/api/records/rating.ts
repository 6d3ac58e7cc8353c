import type { Id } from '../reply';
import type { Sparse } from './order';

/** `type` is the Hindi label of the number of stars under which it is offered. */
export type ReviewOption = Sparse<{ id: Id; type: string; value: string }>;

/** A reason to choose: `label` is shown, `value` is sent. */
export type LabelledReason = Sparse<{ label: string; value: Id }>;

export type DeliveryRatingTemplate = Sparse<{
  deliveryRatingId: Id;
  modalHeading: string;
  deliveryStatus: string;
  deliveredDate: string;
  starLabels: Record<number, string>;
  ReasonsHeading: string;
  reasons: LabelledReason[];
  feedbackLabel: string;
  feedbackPlaceholder: string;
  submitButtonLabel: string;
  submitButtonLabelOn5Star: string;
  successSubmitLabels: Sparse<{ main: string; sub: string }>;
}>;
