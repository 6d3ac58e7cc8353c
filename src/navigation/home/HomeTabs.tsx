import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { BOTTOM_TAB_CLICKED } from '@/analytics/eventConstants';
import { debounce } from '@/behaviour/debounce';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { checkNewWallPosts } from '@/effects/newPostCheck';
import { useT } from '@/i18n';
import { NAVIGATORS, type RouteName } from '@/routes/tree';
import { selectUserToken } from '@/store/slices/auth';
import { store } from '@/store/store';
import { colors } from '@/theme/colors';
import { TAB_BAR_HEIGHT } from '@/theme/metrics';
import { fontFamily } from '@/theme/typography';

import { componentFor } from '../stacks';
import { navConfig } from './navConfig';

const Tabs = createBottomTabNavigator();

const checkNewPostsSoon = debounce(() => {
  // The leader may have signed out meanwhile.
  if (selectUserToken(store.getState())) void checkNewWallPosts();
}, 3000);

const RIPPLE = { color: 'rgba(0,0,0,0.08)', borderless: true };

type TabProps = { name: string; isFocused: boolean; onPress: () => void };

function TabBarButton({ name, isFocused, onPress }: TabProps) {
  const { bottomTabIcon: TabIcon, label } = navConfig(useT())[name as RouteName] ?? {};

  return (
    <Pressable
      role="tab"
      goesOn
      aria-selected={isFocused}
      testID={name}
      android_ripple={RIPPLE}
      onPress={onPress}
      style={styles.tab}
    >
      {TabIcon && <TabIcon active={isFocused} />}
      <Typography numberOfLines={1} style={[styles.label, isFocused && styles.focusedLabel]}>
        {label}
      </Typography>
    </Pressable>
  );
}

function TabBar({ state, navigation }: Pick<BottomTabBarProps, 'state' | 'navigation'>) {
  function press({ key, name }: { key: string; name: string }, isFocused: boolean) {
    trackEvent(BOTTOM_TAB_CLICKED, { screen: name });
    // On this event a focused tab's stack returns to its first screen, and its list to the top.
    const { defaultPrevented } = navigation.emit({
      type: 'tabPress',
      target: key,
      canPreventDefault: true,
    });
    if (!isFocused && !defaultPrevented) navigation.navigate(name, undefined, { merge: true });
    checkNewPostsSoon();
  }

  return (
    <View role="tablist" style={styles.bar}>
      {state.routes.map((route, index) => (
        <TabBarButton
          key={route.key}
          name={route.name}
          isFocused={index === state.index}
          onPress={() => press(route, index === state.index)}
        />
      ))}
    </View>
  );
}

export function HomeTabs() {
  return (
    <Tabs.Navigator
      tabBar={({ state, navigation }) => <TabBar state={state} navigation={navigation} />}
      screenOptions={{ headerShown: false }}
    >
      {NAVIGATORS.home.map((name) => (
        <Tabs.Screen key={name} name={name} component={componentFor(name)} />
      ))}
    </Tabs.Navigator>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: TAB_BAR_HEIGHT,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.lighterBlack,
    backgroundColor: colors.white,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingTop: 4 },
  label: {
    marginTop: 2,
    fontFamily: fontFamily.regular,
    fontSize: 12,
    lineHeight: 20,
    color: colors.lightBlack,
  },
  focusedLabel: { fontFamily: fontFamily.bold, color: colors.black },
});
