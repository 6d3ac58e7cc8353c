import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/auth';

import { samples } from './samples';

/** Gives a sample text in the leader's language. */
export function useSample() {
  const language = useAppSelector(selectLanguage);
  return (name: keyof typeof samples) => samples[name][language];
}
