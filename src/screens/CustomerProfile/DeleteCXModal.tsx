/*
 * Asks for a reason and then for a confirmation before a customer is deleted. The sheet keeps the
 * chosen reason in its state, and its Submit button only opens the second dialog; Yes there calls
 * deleteCustomer with the reason's key. The sheet stays mounted beneath the question, so No leads
 * back to the reason as it was. The busy state of useDeleteCustomer locks the question while the
 * deletion runs.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { Id } from '@/api/reply';
import { Button } from '@/components/ui/buttons/Button';
import { LoaderButton } from '@/components/ui/buttons/LoaderButton';
import { RadioOptionList } from '@/components/ui/forms/RadioOptionList';
import { TextBox } from '@/components/ui/forms/TextBox';
import { BottomSheet } from '@/components/ui/modals/BottomSheet';
import { Dialog } from '@/components/ui/modals/Dialog';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { useDeleteCustomer } from './useDeleteCustomer';

/**
 * Each pair holds the key given to deleteCustomer and the last part of a translation key:
 * 'FRAUD_CUSTOMER' is labelled by components/DeleteCXModal/reason8. The order here is the order on
 * the screen, and as const keeps the names as literal types for the template that builds the
 * translation key.
 */
const REASONS = [
  ['CX_DIST_FAR', 'reason1'],
  ['CANT_CONTACT', 'reason2'],
  ['DENIED_TAKE_ORDER', 'reason3'],
  ['NOT_ORDERING', 'reason4'],
  ['BAD_BEHAVIOR', 'reason5'],
  ['CX_TO_MUCH', 'reason6'],
  ['DELAYED_OR_CANCELLED_ORDER', 'reason7'],
  ['FRAUD_CUSTOMER', 'reason8'],
  ['OTHER_REASON', 'reason9'],
] as const;

/**
 * Compared with the plain length of the text, spaces included: ten characters leave Submit
 * disabled, eleven enable it. The box itself stops at 100.
 */
const SHORTEST_OWN_REASON = 11;

type ConfirmProps = { isBusy: boolean; onYes: () => void; onNo: () => void };

/**
 * While the deletion runs the dialog has no onClose, No is disabled and Yes shows that it is
 * loading, so the question cannot be closed by these before the outcome is known.
 */
function DeleteCXConfirmModal({ isBusy, onYes, onNo }: ConfirmProps) {
  const t = useT();
  return (
    <Dialog visible onClose={isBusy ? undefined : onNo} contentStyle={styles.question}>
      <Typography role="heading" variant="title_18">
        {t('components/DeleteCXModal/cnfmMsg')}
      </Typography>
      <Typography variant="body_text_3" style={styles.warning}>
        {t('components/DeleteCXModal/desc')}
      </Typography>
      <View style={styles.answers}>
        <LoaderButton
          text={t('components/DeleteCXModal/no')}
          disabled={isBusy}
          buttonColor={colors.lineColor}
          buttonStyle={styles.answer}
          textStyle={[styles.answerText, styles.no]}
          onPress={onNo}
        />
        <LoaderButton
          text={t('components/DeleteCXModal/yes')}
          loading={isBusy}
          buttonStyle={styles.answer}
          textStyle={styles.answerText}
          onPress={onYes}
        />
      </View>
    </Dialog>
  );
}

/** Asks why, and whether really. A deletion closes the screen around it. */
export function DeleteCXModal({ userId, onClose }: { userId: Id; onClose: () => void }) {
  const t = useT();
  const [reason, setReason] = useState('');
  const [ownReason, setOwnReason] = useState('');
  const [isConfirming, setConfirming] = useState(false);
  // The hook gets onClose as well, so closing the sheet is not left to the buttons here alone.
  const { deleteCustomer, isBusy } = useDeleteCustomer(userId, onClose);
  const list = useRef<ScrollView>(null);
  const isOwn = reason === 'OTHER_REASON';
  // A listed reason is complete once chosen. For OTHER_REASON the choice alone is not enough and
  // the length of the typed text decides.
  const isComplete = isOwn ? ownReason.length >= SHORTEST_OWN_REASON : !!reason;

  // Moving to another reason empties the typed text, so a return to OTHER_REASON begins with an
  // empty box and Submit disabled. Pressing the same option again keeps the text.
  function choose(key: string) {
    if (key !== reason) setOwnReason('');
    setReason(key);
  }

  // The text box adds to the height of the list when it appears, and the size change then scrolls
  // it into view; for the other reasons the list stays where it is. A press on the backdrop does
  // not close the sheet, so a stray touch loses no input.
  return (
    <>
      <BottomSheet
        visible
        title={t('components/DeleteCXModal/title')}
        closeOnBackdrop={false}
        onClose={onClose}
        style={styles.sheet}
        scrolls={false}
        contentStyle={styles.content}
        footer={
          <Button
            btnText={t('components/DeleteCXModal/submit')}
            buttonWidth="100%"
            height={56}
            borderRadius={10}
            disabled={!isComplete}
            onPress={() => setConfirming(true)}
          />
        }
      >
        <ScrollView
          ref={list}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.reasons}
          onContentSizeChange={() => isOwn && list.current?.scrollToEnd()}
        >
          <RadioOptionList<string>
            radioOptions={REASONS.map(([key, text]) => ({
              key,
              text: t(`components/DeleteCXModal/${text}`),
            }))}
            default={reason}
            buttonContainerStyle={styles.reason}
            setSelectedOption={choose}
          />
          {/* Asked for, but never sent: the service takes the reason's key alone. */}
          {isOwn && (
            <TextBox
              autoFocus
              hideCounter
              lines={2}
              maxLength={100}
              aria-label={t('components/DeleteCXModal/reason9')}
              placeholder={t('components/DeleteCXModal/typeHere')}
              value={ownReason}
              onChangeText={setOwnReason}
            />
          )}
        </ScrollView>
      </BottomSheet>
      {isConfirming && (
        <DeleteCXConfirmModal
          isBusy={isBusy}
          onYes={() => void deleteCustomer(reason)}
          onNo={() => setConfirming(false)}
        />
      )}
    </>
  );
}

/**
 * The sheet is told not to scroll and has no padding of its own; the ScrollView inside does both,
 * which leaves the footer button in place while the reasons move.
 */
const styles = StyleSheet.create({
  sheet: { height: '98%', maxHeight: '98%' },
  content: { padding: 0 },
  reasons: { paddingHorizontal: 20, paddingVertical: 4 },
  reason: { paddingVertical: 10 },
  question: { gap: 8 },
  warning: { color: colors.lightBlack },
  answers: { flexDirection: 'row', justifyContent: 'flex-end', gap: 12, marginTop: 12 },
  answer: { minWidth: 88, paddingHorizontal: 16, paddingVertical: 8 },
  answerText: { fontSize: 16 },
  no: { color: colors.mediumBlack },
});
