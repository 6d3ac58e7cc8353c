import { useEffect } from 'react';

import { loadTexts } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { selectIsSignedIn, selectLanguage } from '@/store/slices/auth';

/** The leader's record can bring another language while a screen is open. */
export function useTextsOfLanguage() {
  const language = useAppSelector(selectLanguage);
  const isSignedIn = useAppSelector(selectIsSignedIn);

  useEffect(() => {
    // After a failure the former language stays, and the next screen asks again.
    if (isSignedIn) loadTexts(language).catch(() => {});
  }, [language, isSignedIn]);
}
