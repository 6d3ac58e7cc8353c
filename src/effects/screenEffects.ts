// The handlers that only screens need stay out of the main script: `app/` hands in the way to them.

let start: (() => Promise<unknown>) | undefined;
let starting: Promise<unknown> | undefined;

export function provideScreenEffects(source: () => Promise<unknown>) {
  start = source;
}

/** Ends once they listen. They start only once; a failure to fetch them may be repeated. */
export async function startScreenEffects() {
  try {
    await (starting ??= start?.());
  } catch (error) {
    starting = undefined;
    throw error;
  }
}
