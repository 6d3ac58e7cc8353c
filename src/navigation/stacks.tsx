import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';

import { isNavigatorName, type NavigatorName, NAVIGATORS, type RouteName } from '@/routes/tree';
import { useAppSelector } from '@/store/hooks';

import { selectEarlyJourneyStart } from './gate';
import { screenFor } from './screenFor';

export const Stack = createStackNavigator();

type Animation = StackNavigationOptions['animation'];

export const plainScreenOptions = (animation: Animation): StackNavigationOptions => ({
  animation,
  headerShown: false,
  // Without a bound, a browser lets the card grow with its content, and nothing scrolls.
  cardStyle: { flex: 1, overflow: 'hidden' },
});

function PlainStack({ routes, animation }: { routes: readonly RouteName[]; animation: Animation }) {
  return (
    <Stack.Navigator screenOptions={plainScreenOptions(animation)}>
      {routes.map((name) => (
        <Stack.Screen key={name} name={name} component={componentFor(name)} />
      ))}
    </Stack.Navigator>
  );
}

/** Steps that are done leave the stack, so that there is no way back to them. */
function EarlyJourneyStack() {
  const steps = NAVIGATORS.EarlyJourneyStack;
  const start = useAppSelector(selectEarlyJourneyStart);
  return <PlainStack routes={steps.slice(steps.indexOf(start))} animation="default" />;
}

/** Its screens slide: in a browser a list that is measured during a zoom keeps the wrong width. */
function stackOf(name: NavigatorName): ComponentType {
  return function NamedStack() {
    return <PlainStack routes={NAVIGATORS[name]} animation="slide_from_right" />;
  };
}

const stacks = new Map<NavigatorName, ComponentType>([['EarlyJourneyStack', EarlyJourneyStack]]);

/** What a route shows: its family's screen, or a stack without headers. */
export function componentFor(name: RouteName): ComponentType {
  if (!isNavigatorName(name)) return screenFor(name);
  const stack = stacks.get(name) ?? stackOf(name);
  stacks.set(name, stack);
  return stack;
}
