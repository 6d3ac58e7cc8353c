import type { Month } from 'date-fns';
import { hi } from 'date-fns/locale/hi';

import { readDate } from '@/i18n/dates';

export type Word = { text: string; isBold: boolean };

const textIn = (value: unknown) => (typeof value === 'string' ? value : '');

/** "मार्च 31", in either language. */
export function formatLadderDate(text?: string | null) {
  const date = readDate(textIn(text));
  return date ? `${hi.localize.month(date.getMonth() as Month)} ${date.getDate()}` : '';
}

export const withBoldNumbers = (line: unknown): Word[] =>
  textIn(line)
    .split(' ')
    .map((text) => ({ text, isBold: text.trim() !== '' && Number.isFinite(Number(text)) }));

/** Bold from a word that begins with "**" up to one that ends with it. */
export function withMarkedWords(point: unknown): Word[] {
  let isOpen = false;
  return textIn(point)
    .split(' ')
    .map((word) => {
      const isBold = isOpen || word.startsWith('**');
      isOpen = isBold && !word.endsWith('**');
      return { text: word.replaceAll('**', ''), isBold };
    });
}

/** The service ends a line with two characters, a backslash and an "n". */
export const termLines = (tnc: unknown) =>
  textIn(tnc)
    .split('\\n')
    .map((piece) => piece.trim())
    .map((line) =>
      line.startsWith('*')
        ? { text: line.slice(1).trim(), isBullet: true }
        : { text: line, isBullet: false },
    );
