import { createDrawerNavigator, useDrawerStatus } from '@react-navigation/drawer';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useNewView } from '@/components/ui/press/lastPress';
import { NavigationService } from '@/routes/NavigationService';
import { useBackKey } from '@/routes/useBackKey';

import { screenFor } from '../screenFor';
import { HomeTabs } from './HomeTabs';

const Drawer = createDrawerNavigator();
const WalletDrawer = screenFor('WalletDrawer');

function DrawerMenu() {
  const isOpen = useDrawerStatus() === 'open';
  // The menu costs a start nothing: it is loaded and drawn when first opened.
  const [wasOpened, setWasOpened] = useState(false);
  if (isOpen && !wasOpened) setWasOpened(true);
  useNewView(isOpen);

  // The tab beneath is still focused, and must not hear the press that closes the menu.
  useBackKey(() => {
    NavigationService.closeDrawer();
    return true;
  }, isOpen);

  return (
    <View aria-hidden={!isOpen} style={styles.menu}>
      {wasOpened && <WalletDrawer />}
    </View>
  );
}

export function HomeDrawer() {
  return (
    <Drawer.Navigator
      drawerContent={() => <DrawerMenu />}
      screenOptions={{ headerShown: false, drawerType: 'front', drawerStyle: styles.drawer }}
    >
      <Drawer.Screen name="home" component={HomeTabs} />
    </Drawer.Navigator>
  );
}

const styles = StyleSheet.create({
  drawer: { borderTopRightRadius: 0, borderBottomRightRadius: 0 },
  menu: { flex: 1 },
});
