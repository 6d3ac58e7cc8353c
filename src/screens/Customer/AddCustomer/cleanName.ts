// Emoji, arrows, dashes, curly quotes, the rupee sign and the like.
const SYMBOLS = /[\u2011-\u27BF\uE000-\uF8FF\u{1F000}-\u{1F7FF}\u{1F910}-\u{1F9FF}]/gu;

export const cleanName = (typed: string) => typed.replace(SYMBOLS, '').trimStart();
