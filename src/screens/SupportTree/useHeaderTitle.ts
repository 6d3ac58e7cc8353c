import { useEffect, useEffectEvent } from 'react';

import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';

/** Keeps the title in the shared header, also when a link replaces the screen's parameters. */
export function useHeaderTitle(title: string | undefined) {
  const { setParams } = useAppNavigation();
  const { headerTitle } = useRouteParams<'SupportTree'>();
  const show = useEffectEvent(() =>
    setParams({ headerTitle: title, numberOfLines: 2, headerStyle: { width: '80%' } }),
  );

  useEffect(() => {
    if (title !== undefined && title !== headerTitle) show();
  }, [title, headerTitle]);
}
