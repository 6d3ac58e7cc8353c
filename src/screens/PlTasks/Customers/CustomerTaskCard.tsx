/*
 * Draws one customer to be contacted about a task, with the subject passed in as children. Calling
 * or writing reports the press and marks the customer as contacted through the marking hook.
 * Feedback takes a second path: it opens a sheet of reasons, and the chosen one goes to the same
 * hook. An inactive customer keeps the card but loses the contact buttons and the way to the
 * profile, and touches on it are reported instead.
 */
import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { PL_TASKS_EVENTS } from '@/analytics/eventGroups';
import {
  ABANDONED_CART,
  type CustomerTaskType,
  type SubTaskRecord,
  WALLET_BALANCE_EXPIRY,
} from '@/api/records/task';
import { onTouch } from '@/behaviour/onTouch';
import { useFirstPress } from '@/behaviour/useFirstPress';
import { InvokeType, shareOnWhatsapp } from '@/components/sharing/shareOnWhatsapp';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { WhatsappIcon } from '@/components/ui/icons/WhatsappIcon';
import { BottomSheet } from '@/components/ui/modals/BottomSheet';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { dial } from '@/platform/dialler';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { SUB_TASK_PAGE } from '../marking';
import { taskStyles } from '../taskStyles';
import { NewCustomerTag } from './cardParts';
import { eventFieldsOf, isActive, tagOf } from './customerTask';
import { FeedbackRow } from './FeedbackRow';
import { ReasonList } from './ReasonList';
import { useCustomerMarking } from './useCustomerMarking';

/** How the events name the page. */
const SCREENS = {
  [ABANDONED_CART]: { ofContact: 'Abandoned Cart Screen', ofFeedback: SUB_TASK_PAGE },
  [WALLET_BALANCE_EXPIRY]: {
    ofContact: 'Wallet Expiry Screen',
    ofFeedback: 'Wallet Expiry Screen',
  },
};

/**
 * The subtype must be one of the two keys of SCREENS, as the event names are looked up there
 * without a fallback.
 */
type Props = PropsWithChildren<{
  subtype: CustomerTaskType;
  task: SubTaskRecord;
  /** Asked at the press: the message may name the time that is left. */
  writeMessage: () => string;
}>;

/** One customer to call or write to. The children say what about. */
export function CustomerTaskCard({ subtype, task, writeMessage, children }: Props) {
  const t = useT();
  const { navigate } = useAppNavigation();
  const marking = useCustomerMarking(subtype, task);
  const [asksReason, setAsksReason] = useState(false);
  const { user_name: name, user_phone: phone, entity_id: customer_id } = task;
  // Governs the whole card: the buttons, the profile link, the green border and the report of
  // touches.
  const isConnected = isActive(task);
  const fields = eventFieldsOf(task, subtype);
  // Adds the page and the customer to the common fields. These events carry the page as screen,
  // whereas a contact event carries it as screen_name.
  const onPage = { ...fields, screen: SUB_TASK_PAGE, customer_id };

  // The share is not awaited, so the event and the mark follow the press and not the outcome of
  // the message.
  function contact(CTA_type: 'phone' | 'whatsapp') {
    // The country code is added only to a number that is there; otherwise dial gets the empty
    // value itself and not a bare +91.
    if (CTA_type === 'phone') dial(phone && `+91${phone}`);
    else
      void shareOnWhatsapp({
        message: writeMessage(),
        phoneNumber: phone,
        invoke: InvokeType.whatsapp,
      });
    const screen_name = SCREENS[subtype].ofContact;
    trackEvent(PL_TASKS_EVENTS.PL_CTA_CLICKED, {
      ...fields,
      CTA_type,
      screen_name,
      tag: tagOf(task),
    });
    marking.markContacted();
  }
  const call = useFirstPress(() => contact('phone'));
  const write = useFirstPress(() => contact('whatsapp'));

  // The profile is opened with the ID alone, together with the request to fetch the rest.
  function openProfile() {
    navigate('CustomerProfile', { user: { user_id: customer_id }, fetchProfile: true });
    // Tells whether the customer was already marked before this visit to the profile.
    const sub_task_status = marking.isDone ? 'attempted' : 'not attempted';
    trackEvent(PL_TASKS_EVENTS.CX_PAGE_NAME_CLICKED, {
      ...onPage,
      tag: tagOf(task),
      sub_task_status,
    });
  }

  // Opening the sheet marks nothing. Closing it without a choice leaves the task as it was.
  function askReason() {
    setAsksReason(true);
    trackEvent(PL_TASKS_EVENTS.CX_FEEDBACK_INTIATED, {
      ...fields,
      screen: SCREENS[subtype].ofFeedback,
    });
  }

  // For an active customer the spread gets false and adds no touch handler. The green border shows
  // only while the customer is active and not yet done, so it goes once the task is marked.
  return (
    <View
      role="article"
      {...(!isConnected &&
        onTouch(() => trackEvent(PL_TASKS_EVENTS.DELETED_CUSTOMER_CLICKED, onPage)))}
      style={[taskStyles.card, styles.card, isConnected && !marking.isDone && styles.open]}
    >
      {!!task.new_user && <NewCustomerTag isActive={isConnected} />}
      <View style={[styles.heading, !!task.new_user && styles.besideTag]}>
        <Touchable disabled={!isConnected} onPress={openProfile} style={styles.name}>
          <Typography variant="subtitle_16" numberOfLines={1}>
            {name || phone || t('screens/PlTask/customers')}
          </Typography>
        </Touchable>
        {isConnected && (
          <>
            <IconButton
              name="phone"
              color={colors.plain_green}
              label={t('common/call')}
              onPress={call}
            />
            <Touchable
              aria-label={t('components/PlSubTask/messageOnWhatsapp')}
              onPress={write}
              style={styles.whatsApp}
            >
              <WhatsappIcon />
            </Touchable>
          </>
        )}
      </View>
      {children}
      <FeedbackRow
        isActive={isConnected}
        isDone={marking.isDone}
        isBusy={marking.isBusy}
        reason={marking.storedReason}
        onPress={askReason}
      />
      <BottomSheet
        visible={asksReason}
        title={t('components/PlSubTask/feedback')}
        closeOnBackdrop={false}
        onClose={() => setAsksReason(false)}
      >
        <ReasonList
          subtype={subtype}
          reasons={marking.reasons}
          onChoose={(place) => {
            // The sheet closes first, without waiting for the mark. The place refers to the list
            // in marking.reasons, so the list shown must keep the order that the hook gave it.
            setAsksReason(false);
            marking.markWithReason(place);
          }}
        />
      </BottomSheet>
    </View>
  );
}

/**
 * The name takes all the width that the buttons leave and is cut to one line, so a long name
 * cannot push them off the card. With the tag of a new customer the heading moves 20 to the right
 * to clear it.
 */
const styles = StyleSheet.create({
  card: { gap: 10, padding: 12, paddingTop: 6 },
  open: { borderColor: colors.plain_green, boxShadow: `0 2px 6px ${colors.rightAnswerBorder}` },
  heading: { flexDirection: 'row', alignItems: 'center', marginBottom: -4, marginRight: -6 },
  besideTag: { marginLeft: 20 },
  name: { flex: 1, justifyContent: 'center', height: 44 },
  whatsApp: { padding: 10 },
});
