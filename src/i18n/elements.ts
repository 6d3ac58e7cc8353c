import { cloneElement, type ReactElement } from 'react';

export type ElementMap = Record<string, ReactElement>;
export type TextPieces = (string | ReactElement)[];

/** Puts elements in place of the words that name them: the children of one text element. */
export function placeElements(text: string, elements: ElementMap, prefix: string): TextPieces {
  const pieces: TextPieces = [];
  let pending = '';
  for (const word of text.split(' ')) {
    const name = word.split(prefix).join('');
    const element = Object.hasOwn(elements, name) && elements[name];
    if (element) {
      pieces.push(pending, cloneElement(element, { key: pieces.length }));
      pending = ' ';
    } else {
      pending += `${word} `;
    }
  }
  return pending === ' ' ? pieces : [...pieces, pending];
}
