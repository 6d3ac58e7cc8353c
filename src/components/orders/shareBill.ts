import { trackEvent } from '@/analytics/AnalyticsTracker';
import { MY_ORDERS_EVENTS } from '@/analytics/eventGroups';
import type { Id } from '@/api/reply';
import { hasWhatsAppOrAlert } from '@/components/sharing/hasWhatsApp';
import { shareTextonWhatsApp } from '@/components/sharing/shares';

/** Sends the bill to its customer, or tells the leader that WhatsApp is missing. */
export async function shareBill(text: string, phone: string, order_id: Id) {
  if (!(await hasWhatsAppOrAlert())) return;
  if (phone) void shareTextonWhatsApp(text, phone);
  trackEvent(MY_ORDERS_EVENTS.ORDER_SHARE, { order_id });
}
