/*
 * Asks a leader for a reason and then closes the account. The radio choice, with typed text for
 * the last option, goes through `reasonOf`; while that gives nothing, the footer button is
 * disabled and `submit` returns at once. Otherwise `submit` reports the event and calls the
 * service, then either marks the account deactivated in the store and closes the sheet, or reloads
 * the leader's record and leaves the sheet as it was. Visibility belongs to the parent, the choice
 * and the text to this component.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SELF_DEACTIVATION } from '@/analytics/eventGroups';
import * as api from '@/api/account';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { ReasonField } from '@/components/profile/ReasonField';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { ProceedButton } from '@/components/ui/buttons/ProceedButton';
import { RadioOptionList } from '@/components/ui/forms/RadioOptionList';
import { BottomSheet } from '@/components/ui/modals/BottomSheet';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useDispatch } from '@/store/hooks';
import { deactivateAccount, getUserDetailsByTokenRequest } from '@/store/slices/auth';
import { colors } from '@/theme/colors';

const TEXTS = 'components/Profile/SelfDeactivationModal';
const KEYS = [1, 2, 3, 4, 5, 6, 7] as const;
/**
 * Must be one of KEYS, with PHRASES covering all the others. `Key` is derived from KEYS, so under
 * strict typing a new number without a phrase fails to compile in `reasonOf`.
 */
const OTHER = 7;
const SHORTEST_OTHER = 11;

type Key = (typeof KEYS)[number];

/** What the service knows each reason by, in any language. */
const PHRASES = {
  1: 'didnot get cx',
  2: 'donot have time',
  3: 'less commission',
  4: 'more leader near',
  5: 'not satisfied',
  6: 'inactive for few days',
};

/**
 * Keys 1 to 6 give their fixed phrase, so 3 yields 'less commission' whatever text was typed
 * before. For 7 the trimmed length counts: 'no time now' has 11 characters and passes, 'no time'
 * has 7 and gives undefined. The text itself is passed on as typed, outer spaces included.
 */
function reasonOf(key: Key | undefined, text: string) {
  if (key !== OTHER) return key && PHRASES[key];
  return text.trim().length >= SHORTEST_OTHER ? text : undefined;
}

type Props = { showModal: boolean; setShowModal: (show: boolean) => void };

export function SelfDeactivationModal({ showModal, setShowModal }: Props) {
  const t = useT();
  const dispatch = useDispatch();
  const scroller = useRef<ScrollView>(null);
  const { run, isBusy } = useOneAtATime();
  const [key, setKey] = useState<Key>();
  const [text, setText] = useState('');
  const reason = reasonOf(key, text);

  // The parent keeps this component mounted while the sheet is hidden, so choice and text are
  // cleared by hand; otherwise the next opening would start with them.
  function close() {
    setShowModal(false);
    setKey(undefined);
    setText('');
  }

  // Once the record says that the account is closed, the root gate shows `SelfDeactivation`.
  async function submit() {
    if (!reason) return;
    trackEvent(SELF_DEACTIVATION.SELF_DEACTIVATION, { reason });
    const isClosed = await ifAccepted(api.deactivateAccount({ change_reason: reason }));
    // It may be closed although its answer was lost.
    if (!isClosed) return void dispatch(getUserDetailsByTokenRequest());
    dispatch(deactivateAccount());
    close();
  }

  // The sheet's own scrolling is off because the reasons scroll by themselves between the band and
  // the footer. Choosing 7 adds the text field under the list; the content grows, and
  // `onContentSizeChange` scrolls down to it. For the other keys the position is left alone.
  return (
    <BottomSheet
      visible={showModal}
      onClose={close}
      closeOnBackdrop={false}
      scrolls={false}
      style={styles.sheet}
      contentStyle={styles.content}
      footer={
        <ProceedButton
          text={t(`${TEXTS}/deactivateAccount`)}
          disabled={!reason}
          loading={isBusy}
          onPress={() => void run(submit)}
          buttonStyle={styles.button}
        />
      }
    >
      <View style={styles.band}>
        <Typography variant="body_text_3" style={styles.note}>
          {t(`${TEXTS}/note`)}
        </Typography>
        <IconButton name="close" label={t('common/close')} onPress={close} />
      </View>
      <Typography role="heading" variant="subtitle_16" style={styles.heading}>
        {t(`${TEXTS}/chooseReasonForDeactivateAccount`)}
      </Typography>
      <ScrollView
        ref={scroller}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.reasons}
        onContentSizeChange={() => key === OTHER && scroller.current?.scrollToEnd()}
      >
        <RadioOptionList
          fromSelfDeactivation
          radioOptions={KEYS.map((one) => ({ key: one, text: t(`${TEXTS}/reason${one}`) }))}
          default={key}
          setSelectedOption={setKey}
        />
        {key === OTHER && (
          <ReasonField
            autoFocus
            aria-label={t(`${TEXTS}/reason7`)}
            placeholder={t(`${TEXTS}/placeHolder`)}
            value={text}
            onChangeText={setText}
          />
        )}
      </ScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, maxHeight: '98%' },
  content: { padding: 0 },
  band: { flexDirection: 'row', padding: 6, paddingLeft: 20, backgroundColor: colors.searchBg },
  note: { flex: 1, paddingVertical: 8, color: colors.mediumBlack },
  heading: { marginHorizontal: 20, marginTop: 14, marginBottom: 4 },
  reasons: { paddingHorizontal: 20 },
  button: { minHeight: 56 },
});
