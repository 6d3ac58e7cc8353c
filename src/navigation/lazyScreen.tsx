import type { ComponentType } from 'react';

import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { lazyPart } from '@/components/ui/feedback/lazyPart';
import { LoadingView } from '@/components/ui/feedback/LoadingView';
import { Form } from '@/components/ui/forms/Form';
import { startScreenEffects } from '@/effects/screenEffects';
import { loadTexts } from '@/i18n';
import type { LoadScreen } from '@/routes/familyRoutes';

export function lazyScreen(load: LoadScreen): ComponentType {
  const Screen = lazyPart(load, {
    waiting: <LoadingView />,
    failed: (retry) => <FailedLoad onRetry={retry} />,
  });
  // A screen reads its route through hooks, and gets none of the navigator's inputs.
  return function Lazy() {
    return (
      <Form>
        <Screen />
      </Form>
    );
  };
}

/** A screen is drawn once its texts are there, and the handlers of its actions listen. */
export const withTextsAndEffects =
  (load: LoadScreen): LoadScreen =>
  async () =>
    (await Promise.all([load(), loadTexts(), startScreenEffects()]))[0];
