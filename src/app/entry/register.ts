import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';

import { lifecycle } from '@/platform/lifecycle';
import { AppManifest } from '@/platform/settings/manifest';

import { AppRoot } from '../AppRoot';

lifecycle.holdSplash();
AppRegistry.registerComponent(AppManifest.name, () => AppRoot);
// Under "main" too, which is what the Android project and the page start.
registerRootComponent(AppRoot);
