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

/** Whichever box is typed into, one digit joins the end of the code. */
export function afterTyping(entry: CodeEntry, box: number, newText: string): CodeEntry {
  const text = newText.trim();
  const isBeforeShownDigit = text.length === 2 && text[1] === entry.code[box];
  const typed = text.at(isBeforeShownDigit ? 0 : -1) ?? '';
  return /\d/.test(typed) && !isWhole(entry) ? entryOf(entry.code + typed) : entry;
}

export function afterBackspace(entry: CodeEntry): CodeEntry {
  const code = entry.code.slice(0, -1);
  return { code, box: Math.max(0, code.length - 1) };
}

export const codeInMessage = (text: string) => /\d{4}/.exec(text)?.[0];
