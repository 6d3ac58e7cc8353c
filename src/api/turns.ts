const lastCalls = new Map<string, Promise<unknown>>();

/** A call waits for the one before it about the same, and all its repeats: else the earlier could come last, and win. */
export function inTurn<Ending>(subject: string, call: () => Promise<Ending>) {
  const ending = (lastCalls.get(subject) ?? Promise.resolve()).then(call, call);
  lastCalls.set(subject, ending);
  return ending;
}
