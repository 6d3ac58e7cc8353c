import { trackEventCT } from '@/analytics/AnalyticsTracker';
import { reportError } from '@/analytics/crashReports';
import type { CreatedOrder } from '@/api/records/payment';
import { isRecord, type OpenRecord } from '@/api/reply';
import { holdUpdates } from '@/effects/updates/holdUpdates';
import { onHyperEvent } from '@/platform/paymentGateway';
import { juspayEvents, juspayStatus } from '@/platform/paymentGateway/constants';
import { updateJuspayStatus } from '@/store/slices/configReducer';
import { store } from '@/store/store';

export type GatewayEvent = { result: OpenRecord; event: string; payload: OpenRecord };

/** It brings its order along: a screen that was rebuilt meanwhile no longer knows it. */
export type ProcessEvent = GatewayEvent & { order: CreatedOrder };

export type GatewayHandlers = {
  showLoader?: () => void;
  hideLoader?: () => void;
  initiateResult?: (event: GatewayEvent) => void;
  processResult?: (event: ProcessEvent) => void;
};

/** `screen` is the same for a screen and its rebuilt self; `instance` tells two open ones apart. */
export type Payer = { screen: string; instance: string; leaderId: string };

type Listener = GatewayHandlers & { payer: Payer };
type Payment = { payer: Payer; order: CreatedOrder; releaseUpdates: () => void };

/** App updates are held back while a result waits for its screen, but no longer than this. */
const LONGEST_HOLD_MS = 5 * 60_000;

const listeners = new Set<Listener>();
const waiting = new Set<Payment & { event: GatewayEvent; timer: ReturnType<typeof setTimeout> }>();
let inGateway: Payment | undefined;

function handlerFor({ screen, instance, leaderId }: Payer) {
  const own = [...listeners].filter(
    ({ payer, processResult }) =>
      processResult && payer.screen === screen && payer.leaderId === leaderId,
  );
  return (own.find(({ payer }) => payer.instance === instance) ?? own.at(-1))?.processResult;
}

function handOverResults() {
  for (const payment of waiting) {
    const processResult = handlerFor(payment.payer);
    if (!processResult) continue;
    waiting.delete(payment);
    clearTimeout(payment.timer);
    payment.releaseUpdates();
    processResult({ ...payment.event, order: payment.order });
  }
}

function endPayment(event: GatewayEvent) {
  if (!inGateway) return;
  const timer = setTimeout(inGateway.releaseUpdates, LONGEST_HOLD_MS);
  waiting.add({ ...inGateway, event, timer });
  inGateway = undefined;
  handOverResults();
}

function readEvent(json: string): GatewayEvent | undefined {
  try {
    const result: OpenRecord = JSON.parse(json);
    const payload = isRecord(result.payload) ? result.payload : {};
    return { result, event: String(result.event ?? ''), payload };
  } catch {
    // Not the parser's own error: that quotes the text, which may name an account.
    reportError(new Error('Unreadable HyperSDKEvent'));
    return undefined;
  }
}

function hear(json: string) {
  const heard = readEvent(json);
  if (!heard) return;
  trackEventCT(heard.event);

  switch (heard.event) {
    case juspayEvents.show_loader:
      return listeners.forEach(({ showLoader }) => showLoader?.());
    case juspayEvents.hide_loader:
      return listeners.forEach(({ hideLoader }) => hideLoader?.());
    case juspayEvents.initiate_result:
      if (heard.payload.status !== juspayStatus.success)
        reportError(new Error('Juspay Init Error'));
      else store.dispatch(updateJuspayStatus({ initiate: true }));
      return listeners.forEach(({ initiateResult }) => initiateResult?.(heard));
    case juspayEvents.process_result:
      return endPayment(heard);
    default:
      return reportError(new Error(`Unknown HyperSDKEvent ${heard.event}`));
  }
}

// Heard for good: a result may come while no screen listens.
onHyperEvent(hear);

/** Hands over what has waited for this screen. Returns the way to stop listening. */
export function listenToGateway(listener: Listener) {
  listeners.add(listener);
  handOverResults();
  return () => void listeners.delete(listener);
}

/** The next process result is this payer's. */
export function expectResult(payer: Payer, order: CreatedOrder) {
  inGateway?.releaseUpdates();
  inGateway = { payer, order, releaseUpdates: holdUpdates() };
}
