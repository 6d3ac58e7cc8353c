import { NavigationService } from '@/routes/NavigationService';
import { isOn } from '@/routes/params';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { useBackKey } from '@/routes/useBackKey';

/** The first address step gives its place to the map, and gets it back when nothing is chosen. */
export function useWayBack() {
  const { isFocused, replace } = useAppNavigation();
  const fromEnterAddress = isOn(useRouteParams<'LocationViaAddress'>().fromEnterAddress);

  function leave() {
    if (isFocused() && !NavigationService.goBack() && fromEnterAddress) replace('EnterAddress');
    return true;
  }

  useBackKey(leave, fromEnterAddress);
  return leave;
}
