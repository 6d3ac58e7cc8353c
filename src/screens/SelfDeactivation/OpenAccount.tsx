/*
 * A bottom sheet that asks why the account should be reopened and sends the reason. `run` wraps
 * `submit` and supplies the busy flag for the button. Once the service accepts, the sheet closes
 * and the contact in the store is updated; otherwise it stays open with the text kept.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SELF_DEACTIVATION } from '@/analytics/eventGroups';
import { setReactivationReason } from '@/api/account';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { ReasonField } from '@/components/profile/ReasonField';
import { ProceedButton } from '@/components/ui/buttons/ProceedButton';
import { BottomSheet } from '@/components/ui/modals/BottomSheet';
import { useT } from '@/i18n';
import { useDispatch } from '@/store/hooks';
import { updateContact } from '@/store/slices/auth';

/**
 * Counted without the spaces at either end, so ten blanks don't enable the button. The text itself
 * is sent as typed.
 */
const SHORTEST = 10;

type Props = { visible: boolean; setVisible: (visible: boolean) => void };

/** The request to reopen the account. */
export function OpenAccount({ visible, setVisible }: Props) {
  const t = useT();
  const dispatch = useDispatch();
  const { run, isBusy } = useOneAtATime();
  const [text, setText] = useState('');
  const title = t('screens/SelfDeactivation/OpenAccount/reasonForReopen');

  // Serves both the sheet's own closing and a successful submit. Emptying the text makes the next
  // opening start blank.
  function close() {
    setVisible(false);
    setText('');
  }

  async function submit() {
    // Tracked before the reply is known, so refused attempts are counted too.
    trackEvent(SELF_DEACTIVATION.REACTIVATE_REQUEST, { 'request context': text });
    if (!(await ifAccepted(setReactivationReason({ reactivation_reason: text })))) return;
    close();
    dispatch(updateContact({ data: true }));
  }

  return (
    <BottomSheet visible={visible} onClose={close} closeOnBackdrop={false} title={title}>
      <ReasonField
        aria-label={title}
        placeholder={t('screens/SelfDeactivation/OpenAccount/placeHolder')}
        value={text}
        onChangeText={setText}
      />
      <ProceedButton
        text={t('screens/SelfDeactivation/OpenAccount/submit')}
        disabled={text.trim().length < SHORTEST}
        loading={isBusy}
        onPress={() => void run(submit)}
        buttonStyle={styles.submit}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ submit: { marginTop: 8 } });
