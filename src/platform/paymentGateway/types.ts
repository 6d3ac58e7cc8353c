/** Records go in, and events come out, as JSON texts. */
export type PaymentGateway = {
  preFetch(payload: string): void;
  createHyperServices(): void;
  initiate(payload: string): void;
  isInitialised(): Promise<boolean>;
  process(payload: string): void;
  isNull(): boolean;
  onBackPressed(): boolean;
};

export type OnHyperEvent = (listener: (json: string) => void) => () => void;
