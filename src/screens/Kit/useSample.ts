import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/auth';

/** Sample texts stay out of the dictionaries, which every start loads. */
export function useSample() {
  const language = useAppSelector(selectLanguage);
  return (hindi: string, english: string) => (language === 'en' ? english : hindi);
}
