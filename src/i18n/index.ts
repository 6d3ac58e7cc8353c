import type { Language } from '@/api/records/leader';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/auth';
import { store } from '@/store/store';

import { placeElements, type ElementMap, type TextPieces } from './elements';
import { fillPlaceholders, findText, type CheckedPath, type TextParams } from './lookup';

export type { TextPath } from './lookup';

type AnyParams = Record<string, TextParams[string] | ElementMap>;

export type Translate = {
  <Path extends string>(path: CheckedPath<Path>, params?: TextParams, prefix?: string): string;
  /** `tagContainer` names the member that holds elements to stand in place of marked words. */
  <Path extends string>(
    path: CheckedPath<Path>,
    params: AnyParams & { tagContainer: string },
    prefix?: string,
  ): string | TextPieces;
};

function translator(language: () => Language) {
  return ((path: string, params?: AnyParams, prefix = '$') => {
    const text = findText(language(), String(path));
    if (!text || !params) return text;

    const { [String(params.tagContainer)]: elements, ...values } = params;
    const filled = fillPlaceholders(text, values as TextParams, prefix);
    return elements && typeof elements === 'object'
      ? placeElements(filled, elements, prefix)
      : filled;
  }) as Translate;
}

/** For handlers and effects. Components take it from `useT`. A miss gives the empty text. */
export const t = translator(() => selectLanguage(store.getState()));

const translators = { hi: translator(() => 'hi'), en: translator(() => 'en') };

/** The lookup for components: another function for another language. */
export function useT(): Translate {
  return translators[useAppSelector(selectLanguage)];
}
