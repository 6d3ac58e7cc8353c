import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';

import { lifecycle } from '@/platform/lifecycle';
import { navigationRef } from '@/routes/references';
import { PageNotFound } from '@/screens/PageNotFound/PageNotFound';

const Stack = createStackNavigator();

export function RootNavigator() {
  return (
    <NavigationContainer
      ref={navigationRef}
      onReady={lifecycle.hideSplash}
      documentTitle={{ enabled: false }}
    >
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="PageNotFound" component={PageNotFound} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}
