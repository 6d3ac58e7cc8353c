const STEPS_KEPT = 25;

export function keepLast<Step>(steps: Step[], step: Step) {
  if (steps.push(step) > STEPS_KEPT) steps.shift();
}

/** What the log's stand-in was told. The reporter's stand-in sends it along. */
export const log = { lines: [] as string[], userId: '', attributes: {} };
