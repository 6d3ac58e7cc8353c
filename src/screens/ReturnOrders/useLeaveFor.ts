import type { SentParams } from '@/routes/params';
import type { RouteName } from '@/routes/tree';
import { useAppNavigation } from '@/routes/useAppNavigation';

/** Closes the screen and opens a route, or returns to it. Does nothing once the leader has left. */
export function useLeaveFor() {
  const { goBack, navigate, isFocused } = useAppNavigation();

  return function leaveFor<Name extends RouteName>(name: Name, params?: SentParams<Name>) {
    if (!isFocused()) return;
    goBack();
    navigate(name, params);
  };
}
