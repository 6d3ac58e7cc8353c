/** Nothing when the connection failed. */
export type EarlyReply = { status: number; text: string } | undefined;

/** The GET requests that were sent before the app's code ran. */
export type EarlyRequest = {
  /** The reply, if this very request is one of them. Only the first to ask for that path can have it. */
  take(path: string, token: string | undefined): Promise<EarlyReply> | undefined;
};
