import { QtySelectionSheet } from '@/components/product/QtySelectionSheet';
import { NAVIGATORS } from '@/routes/tree';

import { componentFor, Stack } from '../stacks';
import { HomeDrawer } from './HomeDrawer';
import { stackScreenOptions } from './stackScreenOptions';

export function HomeStack() {
  return (
    <>
      <Stack.Navigator screenOptions={stackScreenOptions}>
        {NAVIGATORS.HomeStack.map((name) => (
          <Stack.Screen
            key={name}
            name={name}
            component={name === 'Bottoms' ? HomeDrawer : componentFor(name)}
          />
        ))}
      </Stack.Navigator>
      {/* Not on Home: a link may open the app on another tab, and Home is drawn only when it is seen. */}
      <QtySelectionSheet />
    </>
  );
}
