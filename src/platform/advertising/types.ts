/** The service that ties what leaders do to the advertisements that brought them. */
export type Advertising = {
  logEvent(name: string, parameters: object): void;
  setUserId(id: string): void;
};
