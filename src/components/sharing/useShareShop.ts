import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SHARING_EVENTS } from '@/analytics/eventGroups';
import { getLeaderBcard } from '@/api/pages';
import { useFirstPress } from '@/behaviour/useFirstPress';
import { useLeaderGate } from '@/behaviour/useLeaderGate';
import { sharing } from '@/platform/sharing';
import { useAppSelector } from '@/store/hooks';
import { selectConfig } from '@/store/slices/configReducer';

import { InvokeType, shareOnWhatsapp, type ShareRequest } from './shareOnWhatsapp';
import { useWhatsAppMessage } from './useWhatsAppMessage';

const withCard = (image?: string) => ({ image, invoke: InvokeType.both });

/** Without the card, the message goes alone. */
async function fetchCard(): Promise<ShareRequest> {
  const reply = await getLeaderBcard().catch(() => undefined);
  return reply?.status === 200 ? withCard(reply.data?.transparent_url) : {};
}

/** A card needs its picture, and the message alone needs WhatsApp. */
const isComplete = async ({ invoke, image }: ShareRequest) =>
  invoke ? !!image : sharing.isInstalled('whatsapp');

/** Gives the action that sends the leader's business card and invitation over WhatsApp. */
export function useShareShop({ onlyWhenComplete = false } = {}): [shareShop: () => void] {
  const { canLeaderUseApp, canShareShop } = useLeaderGate();
  const message = useWhatsAppMessage();
  const heldCard = useAppSelector(
    (state) => selectConfig(state).businessCard?.data?.transparent_url,
  );

  async function shareShop() {
    if (!canLeaderUseApp() || !canShareShop()) return;
    trackEvent(SHARING_EVENTS.SHOP_SHARE);
    const card = heldCard ? withCard(heldCard) : await fetchCard();
    if (onlyWhenComplete && !(await isComplete(card))) return;
    if (message) await shareOnWhatsapp({ message, ...card });
  }

  return [useFirstPress(() => void shareShop())];
}
