/*
 * Holds what lies over the requests while one is answered: the sheet that asks for the reason of a
 * rejection, and the overlay shown while the answering is busy. Both are driven by the `answering`
 * object, so nothing is kept here.
 */
import type { PzoCxListMeta } from '@/api/records/customerRequest';
import { recordsIn } from '@/api/reply';
import { Button } from '@/components/ui/buttons/Button';
import { LoadingOverlay } from '@/components/ui/feedback/LoadingOverlay';
import { RadioOptionList } from '@/components/ui/forms/RadioOptionList';
import { BottomSheet } from '@/components/ui/modals/BottomSheet';
import { colors } from '@/theme/colors';

import { PzoCxTexts } from './hindi';
import type { Answering } from './useAnswering';

type WithMeta = { meta: PzoCxListMeta | null | undefined };

/**
 * Submitting stays disabled until a reason is chosen. The choice goes back through `setReason` and
 * returns as `reason`, which also marks the selected option. An empty heading in the meta falls
 * back to the built-in text.
 */
function RejectReasonSheet({ meta, reason, ...sheet }: Answering['sheet'] & WithMeta) {
  return (
    <BottomSheet
      visible={sheet.visible}
      title={meta?.reason_head_text || PzoCxTexts.whyDoNotWantToAdd}
      onClose={sheet.onClose}
      footer={
        <Button
          btnText={PzoCxTexts.submit}
          buttonWidth="100%"
          borderRadius={10}
          disabled={!reason}
          onPress={sheet.onSubmit}
        />
      }
    >
      <RadioOptionList<string>
        radioOptions={recordsIn(meta?.reason_list)}
        default={reason}
        setSelectedOption={sheet.setReason}
      />
    </BottomSheet>
  );
}

export const AnswerDialogs = ({ answering, meta }: WithMeta & { answering: Answering }) => (
  <>
    <RejectReasonSheet {...answering.sheet} meta={meta} />
    <LoadingOverlay loading={answering.isBusy} color={colors.white} />
  </>
);
