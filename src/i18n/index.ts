import { useSyncExternalStore } from 'react';

import type { Language } from '@/api/records/leader';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/auth';
import { store } from '@/store/store';

import { dictionaries } from './dictionaries';
import { type ElementMap, placeElements, type TextPieces } from './elements';
import { type CheckedPath, fillPlaceholders, findText, type TextParams } from './lookup';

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

const listeners = new Set<() => void>();

function onTextsArrived(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Brings a language's dictionary, the leader's own by default. The first drawing and new screens wait for it. */
export async function loadTexts(language = selectLanguage(store.getState())) {
  if (dictionaries[language]) return;
  dictionaries.en = await dictionaries.fetchEnglish();
  translators.en = translator(() => 'en');
  listeners.forEach((listener) => listener());
}

/** The lookup for components: another function for another language, or once its texts are in. */
export function useT(): Translate {
  const language = useAppSelector(selectLanguage);
  return useSyncExternalStore(onTextsArrived, () => translators[language]);
}
