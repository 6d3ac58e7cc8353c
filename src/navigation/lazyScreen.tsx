import { useEffect, useState, type ComponentType } from 'react';

import { reportError } from '@/analytics/crashReports';
import { FailedLoad } from '@/components/ui/FailedLoad';
import { LoadingView } from '@/components/ui/LoadingView';
import { startScreenEffects } from '@/effects/screenEffects';
import { loadTexts } from '@/i18n';
import type { LoadScreen } from '@/routes/familyRoutes';

type Code = { load: LoadScreen; Screen?: ComponentType };

async function fetchCode(code: Code) {
  try {
    code.Screen = await code.load();
  } catch (error) {
    // A chunk that didn't arrive is the network's doing; anything else is ours.
    if ((error as Error | undefined)?.name !== 'AsyncRequireError') reportError(error);
  }
  return { Screen: code.Screen, hasFailed: !code.Screen };
}

function LazyScreen({ code }: { code: Code }) {
  const [{ Screen, hasFailed }, setOutcome] = useState({ Screen: code.Screen, hasFailed: false });
  const isLoading = !Screen && !hasFailed;

  useEffect(() => {
    if (isLoading) void fetchCode(code).then(setOutcome);
  }, [code, isLoading]);

  if (Screen) return <Screen />;
  if (isLoading) return <LoadingView />;
  return <FailedLoad onRetry={() => setOutcome({ Screen, hasFailed: false })} />;
}

/** Unlike `React.lazy`, it can try again after a failure, and never reaches the error screen. */
export function lazyScreen(load: LoadScreen): ComponentType {
  const code: Code = { load };
  return function Lazy() {
    return <LazyScreen code={code} />;
  };
}

/** A screen is drawn once its texts are there, and the handlers of its actions listen. */
export const withTextsAndEffects =
  (load: LoadScreen): LoadScreen =>
  async () =>
    (await Promise.all([load(), loadTexts(), startScreenEffects()]))[0];
