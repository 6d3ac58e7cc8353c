/** Nothing when the connection failed. */
export type EarlyReply = { status: number; text: string } | undefined;

/** The GET request that was sent before the app's code ran. */
export type EarlyRequest = {
  /** Its reply, if it is this very request. Only the first to ask for that path can have it. */
  take(path: string, token: string | undefined): Promise<EarlyReply> | undefined;
};
