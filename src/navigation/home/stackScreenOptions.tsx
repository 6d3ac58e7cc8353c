import type { StackHeaderProps, StackNavigationOptions } from '@react-navigation/stack';

import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { useT } from '@/i18n';
import { type ReceivedParams, unlessText } from '@/routes/params';
import { isNavigatorName, type RouteName } from '@/routes/tree';
import type { HeaderOptions } from '@/routes/useAppNavigation';

import { plainScreenOptions } from '../stacks';
import { navConfig } from './navConfig';

function StackHeader({ route, options }: Pick<StackHeaderProps, 'route' | 'options'>) {
  const entry = navConfig(useT())[route.name as RouteName];
  if (!entry?.header) return null;

  const params = (route.params ?? {}) as ReceivedParams<'HomeStack'>;
  const { headerRight, IsRightIconDropDown } = options as HeaderOptions;
  return (
    <ScreenHeader
      headertitle={entry.title || params.headerTitle}
      headerStyle={entry.headerStyle ?? unlessText(params.headerStyle)}
      numberOfLines={Number(params.numberOfLines) || 0}
      dynamicTitleRead={entry.dynamicTitleRead}
      headerStaticName={params.headerName}
      RightButton={headerRight}
      IsRightIconDropDown={IsRightIconDropDown}
    />
  );
}

/** For a screen that is a sheet and no more. */
const OVER_FORMER_SCREEN: StackNavigationOptions = {
  presentation: 'transparentModal',
  animation: 'none',
};

export function stackScreenOptions({ route }: { route: { name: string } }): StackNavigationOptions {
  return {
    ...plainScreenOptions(route.name === 'Story' ? 'slide_from_bottom' : 'slide_from_right'),
    headerShown: !isNavigatorName(route.name),
    headerMode: 'screen',
    header: ({ route, options }) => <StackHeader route={route} options={options} />,
    ...(route.name === 'PlRating' && OVER_FORMER_SCREEN),
  };
}
