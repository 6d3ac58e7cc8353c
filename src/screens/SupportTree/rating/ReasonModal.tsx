/*
 * Asks for the reasons behind a low rating and thanks the leader once they are accepted. The
 * reasons on offer come from the store, while the chosen ones and the outcome live in
 * `ReasonModal`, so they are gone when it is unmounted. `ReasonChips` hands each new choice up,
 * `submit` passes the choice to `onSubmit`, and the result decides between the form and `Thanks`.
 * The parent owns the closing: the modal calls `onClose` and has to be unmounted by it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Id } from '@/api/reply';
import { useLatestQuestion } from '@/behaviour/useLatestQuestion';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { useUnlessSending } from '@/components/ui/forms/Form';
import { CheckCircleIcon } from '@/components/ui/icons/CheckCircleIcon';
import { CloseCrossIcon } from '@/components/ui/icons/CloseCrossIcon';
import { Backdrop, FrameContent } from '@/components/ui/modals/ModalFrame';
import { FadeIn } from '@/components/ui/motion/FadeIn';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { selectDissatReasons } from '@/store/slices/support';
import { colors } from '@/theme/colors';

import { SupportFormButton } from '../components/SupportFormButton';
import type { TicketRatingLevel } from './levels';
import { RatingFace } from './RatingFace';

const TEXTS = 'screens/SupportTree/SupportTickets/ReasonModal';

function Thanks() {
  const t = useT();
  return (
    <View style={[styles.centred, styles.thanks]}>
      <CheckCircleIcon />
      <Typography role="heading" variant="title_20">
        {t(`${TEXTS}/thankyou`)}
      </Typography>
      <Typography variant="body_text_3" style={styles.grey}>
        {t(`${TEXTS}/forRating`)}
      </Typography>
    </View>
  );
}

type ChipsProps = { chosen: Id[]; onChange: (chosen: Id[]) => void };

/**
 * Holds no choice of its own: `chosen` comes from above, and each press reports the complete new
 * list.
 */
function ReasonChips({ chosen, onChange }: ChipsProps) {
  const unlessSending = useUnlessSending();
  // Read through the selector, so chips appear as soon as late reasons reach the store. Until then
  // there is nothing to choose, and the submit button stays disabled.
  const reasons = useAppSelector(selectDissatReasons);
  return (
    <View style={styles.chips}>
      {reasons.map(({ label, value }) => {
        // With 3 and 5 chosen, a press on 3 reports [5], and a press on 7 reports [3, 5, 7]. Both
        // are new arrays, which React needs to notice the change.
        const isChosen = chosen.includes(value);
        return (
          <Touchable
            key={value}
            role="checkbox"
            aria-checked={isChosen}
            style={[styles.chip, isChosen && styles.chosenChip]}
            onPress={unlessSending(() =>
              onChange(isChosen ? chosen.filter((one) => one !== value) : [...chosen, value]),
            )}
          >
            <Typography variant="body_text_3" style={isChosen && styles.chosenLabel}>
              {label}
            </Typography>
          </Touchable>
        );
      })}
    </View>
  );
}

type Props = {
  /**
   * Decides the face above the question; it is not sent from here, as `onSubmit` gets the reasons
   * alone.
   */
  selectedRating: TicketRatingLevel;
  /** Says whether the rating was accepted. */
  onSubmit: (reasons: Id[]) => Promise<boolean>;
  /**
   * Called by the cross at any stage, also while a submit is running or after the thanks.
   */
  onClose: () => void;
};

/** Asks why a rating is low. It is open while it is mounted, and its cross alone closes it. */
export function ReasonModal({ selectedRating, onSubmit, onClose }: Props) {
  const t = useT();
  const ask = useLatestQuestion();
  // `submit` goes through `run`, and `isBusy` shows the button as submitting until the promise has
  // settled.
  const { run, isBusy } = useOneAtATime();
  const [chosen, setChosen] = useState<Id[]>([]);
  // Undefined until the first answer. After a failure the form stays with its chosen reasons, so
  // the leader can submit them again without picking anew.
  const [outcome, setOutcome] = useState<'accepted' | 'failed'>();

  async function submit() {
    // Has to be taken before the await: it marks this submit, and the check afterwards tells
    // whether its answer still matters.
    const isStillOpen = ask();
    const isAccepted = await onSubmit(chosen);
    // An answer that comes too late is dropped here and sets no state. The rating itself has been
    // sent all the same.
    if (isStillOpen()) setOutcome(isAccepted ? 'accepted' : 'failed');
  }

  return (
    <Backdrop visible>
      <FadeIn rise={240} duration={300} style={styles.box}>
        <FrameContent visible>
          {outcome === 'accepted' ? (
            <Thanks />
          ) : (
            <>
              <View style={styles.centred}>
                <RatingFace level={selectedRating} look="plain" />
                <Typography role="heading" variant="title_18_semi">
                  {t(`${TEXTS}/whatYouDintLike`)}
                </Typography>
              </View>
              <ReasonChips chosen={chosen} onChange={setChosen} />
              <SupportFormButton
                label={t(`${TEXTS}/submit`)}
                disabled={chosen.length === 0}
                isSubmitting={isBusy}
                onPress={() => void run(submit)}
              />
            </>
          )}
        </FrameContent>
        <Touchable aria-label={t('common/close')} style={styles.cross} onPress={onClose}>
          <CloseCrossIcon />
        </Touchable>
      </FadeIn>
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  box: {
    width: '90%',
    maxHeight: '90%',
    borderRadius: 10,
    backgroundColor: colors.white,
    backfaceVisibility: 'hidden',
  },
  cross: { position: 'absolute', top: 0, right: 0, padding: 12 },
  centred: { alignItems: 'center', gap: 8, paddingTop: 8 },
  thanks: { paddingVertical: 24 },
  grey: { color: colors.lightBlack },
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 8,
    marginVertical: 20,
  },
  chip: {
    maxWidth: '100%',
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: 20,
    backgroundColor: colors.searchBg,
  },
  chosenChip: { backgroundColor: colors.black },
  chosenLabel: { color: colors.white },
});
