import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** A press on the tab in view closes its stack's screens. One that holds unsent work stays. */
export function useKeepOpenAtTabPress(isEnabled: boolean) {
  const tab = useNavigation().getParent<BottomTabNavigationProp<ParamListBase> | undefined>();

  useEffect(() => {
    if (!isEnabled) return;
    return tab?.addListener('tabPress', (press) => {
      if (tab.isFocused()) press.preventDefault();
    });
  }, [tab, isEnabled]);
}
