/*
 * Plays the payment gateway inside the app: `process` opens a page through the host, `choose`
 * turns the payer's choice into an ending, and `emit` sends the result to the listeners as JSON.
 * The module's `page` holds the one open payment. It goes from null to an order, then to the same
 * order with `chosen` set, and back to null.
 */
import { deliverToOutbox, recordInOutbox } from '../localService';
import { isLocalBuild } from '../settings';
import { juspayEvents, juspayStatus } from './constants';
import { paymentPageHost } from './host';
import type { OnHyperEvent, PaymentGateway, PaymentOutcome, PaymentPageRequest } from './types';

const ENDINGS = {
  paid: { error: false, status: juspayStatus.success },
  cash: { error: false, status: juspayStatus.cod_initiated },
  pending: { error: false, status: juspayStatus.authorizing },
  back: { error: true, status: juspayStatus.backpressed },
  failed: { error: true, status: juspayStatus.api_failure },
  tooSlow: { error: true, status: juspayStatus.timeout },
} satisfies Record<PaymentOutcome, object>;

const listeners = new Set<(json: string) => void>();
let hasServices = false;
let isInitiated = false;
let page: PaymentPageRequest | null = null;

const record = (event: string, payload?: string) =>
  recordInOutbox('telemetry', { service: 'paymentGateway', event, payload });

/** Like a native module's, an event never arrives within the call that caused it. */
function emit(event: string, error: boolean, payload: object) {
  const json = JSON.stringify({ event, error, payload });
  // The set is copied when the microtask runs, so a listener removed before then hears nothing.
  void Promise.resolve().then(() => [...listeners].forEach((hear) => hear(json)));
}

function show(next: PaymentPageRequest | null) {
  page = next;
  paymentPageHost.send(next);
}

async function choose(chosen: PaymentOutcome) {
  // `chosen` is set before the await below, so a back press during delivery can't end the payment
  // twice.
  if (!page || page.chosen) return;
  const { order_id, amount } = page.order;
  show({ ...page, chosen });

  const row = { order_id, amount, status: ENDINGS[chosen].status };
  let outcome = chosen;
  // The service completes only what it knows to be paid: the news must be there before the result.
  if (chosen !== 'paid') recordInOutbox('payment', row);
  else if (!(await deliverToOutbox('payment', row))) outcome = 'failed';

  const { error, status } = ENDINGS[outcome];
  // Closed before the event goes out, so a listener may start the next payment at once.
  show(null);
  emit(juspayEvents.process_result, error, { status, order_id });
}

/** The stand-in moves no money, so it takes payments in a local build only. */
export const canPayOnline = isLocalBuild;

export const HyperSdkReact: PaymentGateway = {
  preFetch: (payload) => record('preFetch', payload),
  createHyperServices() {
    hasServices = true;
    record('createHyperServices');
  },
  initiate(payload) {
    isInitiated = true;
    record('initiate', payload);
    emit(juspayEvents.initiate_result, false, { status: juspayStatus.success });
  },
  isInitialised: async () => isInitiated,
  process(payload) {
    if (!isLocalBuild) throw new Error('This build has no payment gateway.');
    if (page) throw new Error('Another payment is still open.');
    record('process', payload);
    // A payload that isn't JSON throws before `page` is set and leaves no payment open.
    show({ order: JSON.parse(payload), choose });
  },
  isNull: () => !hasServices,
  onBackPressed() {
    // Read first: for 'back', `choose` reaches no await and has set `page` to null by the time it
    // returns.
    const isOpen = page !== null;
    void choose('back');
    return isOpen;
  },
};

export const onHyperEvent: OnHyperEvent = (listener) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
