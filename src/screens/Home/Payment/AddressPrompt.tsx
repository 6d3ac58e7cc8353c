/*
 * Asks for the missing address after a delay, if the phone's storage does not say that it was
 * added. useShownIfDue runs that check and holds whether the prompt is open; the button closes it,
 * records the click and opens the address form.
 */
import { trackEvent } from '@/analytics/AnalyticsTracker';
import { getJsonData } from '@/platform/storage/json';
import { useAppNavigation } from '@/routes/useAppNavigation';

import { HomeTexts } from '../hindi';
import { CardButton } from './CardButton';
import { AskAddressIllustration } from './illustrations';
import { LEADER_STATES } from './leaderStates';
import { Prompt, PROMPT_DELAY_MS } from './Prompt';
import { useShownIfDue } from './useShownIfDue';

/**
 * Null means that nothing was stored yet, and counts as unsaved just like false.
 */
async function isAddressUnsaved() {
  const added = await getJsonData('address_added');
  return added === null || added === false;
}

/** Drawn for as long as the fee is paid and the record has no address. */
export function AddressPrompt() {
  const { navigate } = useAppNavigation();
  const [isShown, close] = useShownIfDue(isAddressUnsaved, PROMPT_DELAY_MS);

  // Closes first, so the prompt is not still open when the user returns from the form.
  function fillAddress() {
    close();
    trackEvent('Address modal clicked', {
      leader_state: LEADER_STATES.PAYMENT_DONE,
      source: 'modal',
    });
    navigate('TLAddress', { source: 'payment_flow', fromCiAddressModal: true });
  }

  return (
    <Prompt
      testID="address-prompt"
      visible={isShown}
      picture={<AskAddressIllustration />}
      message={HomeTexts.tellAddress}
      onClose={close}
    >
      <CardButton btnText={HomeTexts.fillAddress} onPress={fillAddress} />
    </Prompt>
  );
}
