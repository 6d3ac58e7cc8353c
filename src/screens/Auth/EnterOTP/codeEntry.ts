export const CODE_LENGTH = 4;

/** The digits so far, and the box that gets the focus next: none, once the code is whole. */
export type CodeEntry = { code: string; box: number; focusAfterMs?: number };

export const emptyEntry = (focusAfterMs?: number): CodeEntry => ({
  code: '',
  box: 0,
  focusAfterMs,
});

export const entryOf = (code: string): CodeEntry => ({ code, box: code.length });

export const isWhole = ({ code }: CodeEntry) => code.length === CODE_LENGTH;

export const codeInMessage = (text: string) => /\d{4}/.exec(text)?.[0];

/** A box's new text holds what came in, before or after the digit that the box showed. */
function withoutShownDigit(text: string, shown = '') {
  if (text.startsWith(shown)) return text.slice(shown.length);
  return text.endsWith(shown) ? text.slice(0, -1) : text;
}

/** Whichever box is typed into, one digit joins the end of the code. A pasted code fills all. */
export function afterTyping(entry: CodeEntry, box: number, newText: string): CodeEntry {
  const text = newText.trim();
  const added = withoutShownDigit(text, entry.code[box]) || text;
  const pasted = codeInMessage(added) ?? codeInMessage(text);
  if (pasted) return entryOf(pasted);

  const typed = added.at(-1) ?? '';
  return /\d/.test(typed) && !isWhole(entry) ? entryOf(entry.code + typed) : entry;
}

export function afterBackspace(entry: CodeEntry): CodeEntry {
  const code = entry.code.slice(0, -1);
  return { code, box: Math.max(0, code.length - 1) };
}
