import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { backKey } from '@/platform/backKey';
import { lifecycle } from '@/platform/lifecycle';
import { links } from '@/platform/links';
import { isLocalBuild } from '@/platform/settings';
import { NavigationService } from '@/routes/NavigationService';
import { ownLinks } from '@/routes/openLink';
import { navigationRef } from '@/routes/references';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentRouteName } from '@/store/slices/navigation';
import { colors } from '@/theme/colors';

import { selectRootScreen } from './gate';
import { lazyScreen, withTextsAndEffects } from './lazyScreen';
import { followLiveLink, followLocalService, readInitialLink } from './links/incoming';
import type { LinkState } from './links/resolve';
import { noteFirstScreen, noteLinkedScreen, noteRouteChange } from './routeChanges';
import { componentFor, plainScreenOptions, Stack } from './stacks';

const HomeStack = lazyScreen(
  withTextsAndEffects(async () => (await import('./home/HomeStack')).HomeStack),
);

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, primary: colors.primary, background: colors.white },
};

/** Holds only the screen that the gate picks: when that changes, the former one's history goes. */
function RootStack() {
  const name = useAppSelector(selectRootScreen);

  return (
    <Stack.Navigator screenOptions={plainScreenOptions('none')}>
      <Stack.Screen name={name} component={name === 'HomeStack' ? HomeStack : componentFor(name)} />
      {isLocalBuild && <Stack.Screen name="Kit" component={componentFor('Kit')} />}
    </Stack.Navigator>
  );
}

function showFirstScreen() {
  noteFirstScreen();
  lifecycle.hideSplash();
}

export function RootNavigator() {
  const [start, setStart] = useState<{ state?: LinkState }>();
  // The frame shows behind Android's two bars.
  const isOnBlack = useAppSelector((state) => selectCurrentRouteName(state) === 'ImageModal');

  useEffect(() => {
    void readInitialLink()
      .catch(() => undefined)
      .then((state) => {
        noteLinkedScreen(state);
        setStart({ state });
      });
  }, []);
  useEffect(() => links.subscribe(followLiveLink), []);
  useEffect(() => ownLinks.attach(followLiveLink), []);
  useEffect(() => followLocalService(), []);
  // Subscribed before any screen, so asked after all of them.
  useEffect(() => backKey.subscribe(NavigationService.goBack), []);

  if (!start) return null;
  return (
    <SafeAreaView style={[styles.frame, isOnBlack && styles.black]}>
      {/* Android's bar is see-through over this white, and its signs are white unless told. */}
      <StatusBar barStyle="dark-content" />
      <NavigationContainer
        ref={navigationRef}
        theme={theme}
        initialState={start.state}
        documentTitle={{ enabled: false }}
        onReady={showFirstScreen}
        onStateChange={noteRouteChange}
        // Links and the service may name routes that don't exist here; that is no failure.
        onUnhandledAction={() => {}}
      >
        <RootStack />
      </NavigationContainer>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: colors.white },
  black: { backgroundColor: colors.black },
});
