/*
 * Lets the leader rate a ticket with one of five faces. A high face sends its rating after a short
 * delay; a low one opens `ReasonModal` first, and the rating goes out with the reasons from there.
 * Both ways end in `giveRating`, whose boolean tells the face or the modal whether it was
 * accepted. `onAsk` brackets the time the modal is open, so the owner can keep the ticket
 * unchanged meanwhile.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { SupportTicketRecord } from '@/api/records/support';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { SupportTreeTexts } from '../hindi';
import { giveRating } from '../ticketActions';
import { isHigh, RATING_LEVELS, type TicketRatingLevel } from './levels';
import { RatingFace } from './RatingFace';
import { ReasonModal } from './ReasonModal';
import { ensureReasons } from './reasons';

const SEND_AFTER_MS = 1500;

/**
 * A high level gives a promise of whether its rating was accepted; a low one gives nothing, as it
 * only opens the modal.
 */
type EmojiProps = { level: TicketRatingLevel; onEmojiClick: () => Promise<boolean> | void };

/** A high face stays chosen from its tap on, unless its rating fails. */
function RatingEmoji({ level, onEmojiClick }: EmojiProps) {
  const t = useT();
  const [isChosen, setChosen] = useState(false);

  async function press() {
    // Set before the await, so a high face is disabled during the delay and the request, and a
    // second tap on it sends nothing.
    setChosen(isHigh(level));
    // A low level returns undefined, which lands here too and leaves the face free to be tapped
    // again after the modal was closed.
    if (!(await onEmojiClick())) setChosen(false);
  }

  return (
    <Touchable
      aria-label={t(`components/RateOrderScreen/${level}`)}
      disabled={isChosen}
      style={styles.face}
      onPress={press}
    >
      <RatingFace level={level} look={isChosen ? 'animated' : 'plain'} />
    </Touchable>
  );
}

type Props = {
  ticket: SupportTicketRecord;
  /** From `useAskedTicket`. */
  onAsk: (isAsking: boolean) => void;
  /**
   * Left margin of the row of faces, not the space between them.
   */
  marginBtw?: number;
};

export function TicketRatingBar({ ticket, onAsk, marginBtw = 0 }: Props) {
  const [lowLevel, setLowLevel] = useState<TicketRatingLevel>();
  // Loads the reasons ahead of a tap, so the modal seldom has to wait for its chips.
  useEffect(() => void ensureReasons(), []);

  // It goes out also when the bar has gone by then.
  async function rateHigh(level: TicketRatingLevel) {
    // The timer is not cleared on unmount, which is why the rating outlives the bar.
    await new Promise((resolve) => setTimeout(resolve, SEND_AFTER_MS));
    return giveRating(level, ticket);
  }

  function askForReasons(level: TicketRatingLevel) {
    // Tries again in case the load at mount failed; it returns at once if the reasons are there or
    // on their way.
    void ensureReasons();
    setLowLevel(level);
    onAsk(true);
  }

  // Undoes both halves of `askForReasons`. Without `onAsk(false)` the owner would go on showing
  // the ticket as it was before the rating.
  function endAsking() {
    setLowLevel(undefined);
    onAsk(false);
  }

  return (
    <View style={styles.bar}>
      <Typography variant="body_text_4" style={styles.title}>
        {SupportTreeTexts.rateUs}
      </Typography>
      <View style={[styles.faces, { marginLeft: marginBtw }]}>
        {RATING_LEVELS.map((level) => (
          <RatingEmoji
            key={level}
            level={level}
            onEmojiClick={() => (isHigh(level) ? rateHigh(level) : askForReasons(level))}
          />
        ))}
      </View>
      {lowLevel && (
        // A press inside a modal rises to what is drawn around it, and would open the card.
        <Pressable accessible={false} tabIndex={-1} style={styles.apart} onPress={() => {}}>
          <ReasonModal
            selectedRating={lowLevel}
            onSubmit={(reasons) => giveRating(lowLevel, ticket, reasons)}
            onClose={endAsking}
          />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  apart: { position: 'absolute' },
  title: { color: colors.mediumBlack },
  faces: { flexDirection: 'row', flexShrink: 1 },
  face: { width: 48, height: 48, flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
});
