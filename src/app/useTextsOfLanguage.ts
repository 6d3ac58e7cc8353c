import { useEffect } from 'react';

import { loadTexts } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/auth';

/** The leader's record can bring another language while a screen is open. */
export function useTextsOfLanguage() {
  const language = useAppSelector(selectLanguage);

  useEffect(() => {
    // After a failure Hindi stands in, and the next screen asks again.
    loadTexts(language).catch(() => {});
  }, [language]);
}
