/** What each box holds, and the box to go to. Past the last one, the keyboard closes. */
export type CodeEntry = { boxes: string[]; focus?: { box: number } };

export const CODE_LENGTH = 4;

export const emptyCode = (): CodeEntry => ({
  boxes: Array<string>(CODE_LENGTH).fill(''),
  focus: { box: 0 },
});

/** A new character replaces the box's old one. Several, when pasted, run on into the next boxes. */
export function afterTyping({ boxes }: CodeEntry, box: number, text: string): CodeEntry {
  const typed = [...(text.length > 1 ? text.replace(boxes[box] ?? '', '') : text)];
  if (typed.length === 0) return { boxes: boxes.map((held, at) => (at === box ? '' : held)) };
  return {
    boxes: boxes.map((held, at) => typed[at - box] ?? held),
    focus: { box: box + typed.length },
  };
}

export const afterBackspace = (entry: CodeEntry, box: number): CodeEntry =>
  box > 0 && !entry.boxes[box] ? { ...entry, focus: { box: box - 1 } } : entry;

/** From the whole message, or from the bare code that a browser hands over. */
export function codeFromSms(text: string): CodeEntry | undefined {
  const digits = (/otp - (\d{4})/i.exec(text) ?? /^(\d{4})$/.exec(text))?.[1];
  return digits ? { boxes: [...digits], focus: { box: CODE_LENGTH - 1 } } : undefined;
}
