/** Records go in, and events come out, as JSON texts. Any call may throw. */
export type PaymentGateway = {
  preFetch(payload: string): void;
  createHyperServices(): void;
  /** Answers later, with an "initiate_result" event. */
  initiate(payload: string): void;
  isInitialised(): Promise<boolean>;
  /** Shows the payment page, which ends with one "process_result" event. */
  process(payload: string): void;
  /** True until `createHyperServices` was called. */
  isNull(): boolean;
  /** True when the gateway has consumed the press. */
  onBackPressed(): boolean;
};

/** Returns the way to stop listening. */
export type OnHyperEvent = (listener: (json: string) => void) => () => void;

export type PaymentOutcome = 'paid' | 'cash' | 'pending' | 'back' | 'failed' | 'tooSlow';

/** What the stand-in's page shows of a process payload. */
export type PaymentOrder = { order_id?: string | number; amount?: number; description?: string };

export type PaymentPageRequest = {
  order: PaymentOrder;
  /** Set once the payer has chosen, while the page waits to close. */
  chosen?: PaymentOutcome;
  choose(outcome: PaymentOutcome): void;
};
