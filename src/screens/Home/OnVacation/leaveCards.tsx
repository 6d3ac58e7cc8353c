/*
 * Holds the frame and the two cards of the leave pop-up. OnVacationModal imports it only when a
 * card is due, puts one card at a time into LeavePopUp and passes the handlers. The cards keep no
 * state: a press goes straight to the handler, which decides whether the other card follows or the
 * pop-up ends.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LeaveCard, UpcomingLeaveCard } from '@/api/records/vacation';
import { listOf } from '@/api/reply';
import { LoaderButton } from '@/components/ui/buttons/LoaderButton';
import { TextButton } from '@/components/ui/buttons/TextButton';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { Backdrop } from '@/components/ui/modals/ModalFrame';
import { HoldModals } from '@/components/ui/modals/modalHold';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { CalendarPicture, SunshadePicture } from './pictures';

/**
 * Buttons are known by their place alone. With the texts Change and Close, place 0 gives Change,
 * place 1 gives Close, and place 2 gives an empty string, as does a button without a text.
 */
const buttonText = ({ buttons }: LeaveCard, place: number) => listOf(buttons)[place]?.text ?? '';

/** Only its buttons close it. */
export function LeavePopUp({ children }: PropsWithChildren) {
  // The backdrop gets no close handler, so a card must bring its own way out.
  return (
    <Backdrop visible dimColor={colors.lightBlack}>
      <HoldModals />
      <View style={styles.card}>{children}</View>
    </Backdrop>
  );
}

/**
 * The card may be an empty object: the title and the button then take the app's own translated
 * texts. A title that is an empty string is kept, since only null and undefined fall back.
 */
export function TodayCard({ card, onDone }: { card: LeaveCard; onDone: () => void }) {
  const t = useT();
  const okay = t('screens/Vacation/components/OnLeaveModal/okay');
  return (
    <>
      <SunshadePicture />
      <Typography role="heading" variant="title_18" style={styles.title}>
        {card.title ?? t('screens/Vacation/components/OnLeaveModal/title')}
      </Typography>
      <LoaderButton text={card.buttons ? buttonText(card, 0) : okay} onPress={onDone} />
    </>
  );
}

type UpcomingProps = { card: UpcomingLeaveCard; onEdit: () => void; onDone: () => void };

/**
 * The order of the card's buttons is a contract: the first one's text goes on the edit pill, the
 * second one's on the button that ends the pop-up. Unlike today's card, this one has no texts of
 * its own to fall back on.
 */
export function UpcomingVacationCard({ card, onEdit, onDone }: UpcomingProps) {
  return (
    <>
      <CalendarPicture />
      <Typography role="heading" variant="title_18" style={styles.title}>
        {card.title}
      </Typography>
      <Typography variant="body_text_3" style={styles.description}>
        {card.description}
      </Typography>
      <Touchable style={styles.pill} onPress={onEdit}>
        <Icon name="edit" size={16} />
        <Typography variant="body_text_4">{buttonText(card, 0)}</Typography>
      </Touchable>
      <TextButton label={buttonText(card, 1)} onPress={onDone} />
    </>
  );
}

/**
 * The pill's radius is half its least height, 22 of 44, which makes its ends round.
 */
const styles = StyleSheet.create({
  card: {
    width: '90%',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 24,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  title: { paddingHorizontal: 16, textAlign: 'center', color: colors.mediumBlack },
  description: { width: '70%', textAlign: 'center', color: colors.lightBlack },
  pill: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 24,
    borderRadius: 22,
    backgroundColor: colors.searchBg,
  },
});
