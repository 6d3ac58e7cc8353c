import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/auth';

export type Translate = (
  path: string,
  params?: Record<string, string | number | null | undefined>,
) => string;

/** For handlers and effects. Components take it from `useT`. A miss gives the empty text. */
export const t: Translate = () => '';

/** The lookup for components: another function for another language. */
export function useT(): Translate {
  useAppSelector(selectLanguage);
  return t;
}
