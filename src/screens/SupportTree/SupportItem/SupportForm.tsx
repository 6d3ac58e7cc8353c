/*
 * Draws a support form and hands its answers to `onSubmit` in one of two ways. An action item
 * submits at once; the form's own button, drawn only when there is no action item, goes through a
 * timer. The answers live here under each item's `dataKey`, and `FormField` gets its share of them
 * back at each render. Both ways hold back while a picture is uploading.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type { FormAnswers, SupportFormItem, TicketAnswer } from '@/api/records/support';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';

import { SupportFormButton } from '../components/SupportFormButton';
import { isWalkEnding } from '../flow/sending';
import { FormField } from './FormField';
import { answersAgain, isActionItem, isButton, isFormFilled } from './formRules';

const SUBMIT_DELAY_MS = 1000;

/** Submits a second after the last `start`; if the form has gone by then, its last answers. */
function useSubmitTimer(submit: () => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef(submit);
  const [isRunning, setRunning] = useState(false);
  // Runs after each render, so the timer calls the newest `submit`, with answers given during the
  // wait, and not the one that `start` has seen.
  useEffect(() => {
    latest.current = submit;
  });

  function start() {
    if (isWalkEnding()) return;
    // A further start drops the waiting timer: calls at 0 and 600 ms submit once, at 1600 ms.
    clearTimeout(timer.current);
    setRunning(true);
    timer.current = setTimeout(() => {
      setRunning(false);
      latest.current();
    }, SUBMIT_DELAY_MS);
  }

  return { start, isRunning };
}

type Props = {
  items: SupportFormItem[];
  /** The form opens with what a ticket that failed has carried. */
  unsent: TicketAnswer | undefined;
  onSubmit: (answers: FormAnswers) => void;
};

export function SupportForm({ items, unsent, onSubmit }: Props) {
  const t = useT();
  const { isFocused } = useAppNavigation();
  // Worked out at mount only. Later changes of `items` or `unsent` leave the answers as they are.
  const [answers, setAnswers] = useState(() => answersAgain(items, unsent));
  // A count and not a flag, since several fields can upload at once: with two under way, the end
  // of one leaves 1 and the form stays held back. Each reported start needs its reported end, or
  // the count won't return to 0.
  const [uploadingFields, setUploadingFields] = useState(0);
  const isUploading = uploadingFields > 0;

  // Uploads are checked when the timer fires, not at the press, so one that began during the wait
  // still stops the submit.
  const timer = useSubmitTimer(() => !isUploading && onSubmit(answers));

  // The focus check drops a press that comes while another screen is already on top, such as the
  // second of a quick double tap.
  function submitAtOnce() {
    if (isFocused() && !isUploading) onSubmit(answers);
  }

  function take(item: SupportFormItem, answer: FormAnswers[string]) {
    // The answer of an action item isn't kept; giving it sends what the other fields hold so far.
    if (isActionItem(item)) return submitAtOnce();
    const inputType = item.inputType ?? '';
    // `inputType` is stored beside the answers and names the kind of field changed last.
    // `isFormFilled` picks its rule by it.
    setAnswers((given) => ({ ...given, [item.dataKey ?? '']: answer, inputType }));
  }

  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
        {items.map((item, place) =>
          isButton(item) ? (
            <SupportFormButton
              key={place}
              label={`${item.label ?? ''} `}
              disabled={isUploading}
              onPress={submitAtOnce}
            />
          ) : (
            <FormField
              key={place}
              item={item}
              answer={answers[item.dataKey ?? '']}
              onAnswer={(answer) => take(item, answer)}
              onUploadingChange={(is) => setUploadingFields((count) => count + (is ? 1 : -1))}
            />
          ),
        )}
      </ScrollView>
      {!items.some(isActionItem) && (
        <SupportFormButton
          label={t('screens/SupportTree/components/Form/submit')}
          disabled={isUploading || !isFormFilled(answers)}
          isSubmitting={timer.isRunning}
          containerStyle={styles.submit}
          onPress={timer.start}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 20, padding: 16 },
  submit: { paddingHorizontal: 16, paddingVertical: 12 },
});
