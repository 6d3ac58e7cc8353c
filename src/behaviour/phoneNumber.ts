export const NUMBER_LENGTH = 10;

export const isMobileNumber = (text: string) => /^[1-9]\d{9}$/.test(text);

/** As phone books and messages write it: "+91 98765 43210", "098765-43210". */
const wholeNumberIn = (text: string) =>
  /^(?:\+91|91|0|(?!\+))([1-9]\d{9})$/.exec(text.replace(/[^\w+]/g, ''))?.[1];

/** The limit is kept here: a field's own would cut a pasted number before its prefix is gone. */
export function numberAfterEdit(held: string, text: string) {
  const isKeyTooMany = held.length === NUMBER_LENGTH && text.length === NUMBER_LENGTH + 1;
  const typed = text.replace(/^\+91/, '').replace(/[^\w ]/g, '');
  return wholeNumberIn(text) ?? (isKeyTooMany ? held : typed.slice(0, NUMBER_LENGTH));
}
