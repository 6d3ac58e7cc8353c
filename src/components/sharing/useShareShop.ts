import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SHARING_EVENTS } from '@/analytics/eventGroups';
import { getLeaderBcard } from '@/api/pages';
import { useAppSelector } from '@/store/hooks';
import { selectConfig } from '@/store/slices/configReducer';

import { useLeaderGate } from '../useLeaderGate';
import { InvokeType, shareOnWhatsapp } from './shareOnWhatsapp';
import { useWhatsAppMessage } from './useWhatsAppMessage';

const withCard = (image?: string) => ({ image, invoke: InvokeType.both });

/** Without the card, the message goes alone. */
async function fetchCard() {
  const reply = await getLeaderBcard().catch(() => undefined);
  return reply?.status === 200 ? withCard(reply.data?.transparent_url) : {};
}

/** Gives the action that sends the leader's business card and invitation over WhatsApp. */
export function useShareShop(): [shareShop: () => void] {
  const { canLeaderUseApp, canShareShop } = useLeaderGate();
  const message = useWhatsAppMessage();
  const heldCard = useAppSelector(
    (state) => selectConfig(state).businessCard?.data?.transparent_url,
  );

  async function shareShop() {
    if (!canLeaderUseApp() || !canShareShop()) return;
    trackEvent(SHARING_EVENTS.SHOP_SHARE);
    const card = heldCard ? withCard(heldCard) : await fetchCard();
    if (message) await shareOnWhatsapp({ message, ...card });
  }

  return [() => void shareShop()];
}
