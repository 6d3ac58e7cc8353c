/*
 * Takes version and build number from the installed native app; a null becomes undefined, as the
 * type's optional fields ask.
 */
import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';

import { LOCAL_SERVICE_PORT } from './manifest';
import type { Installation } from './types';

export const installation: Installation = {
  versionName: nativeApplicationVersion ?? undefined,
  versionCode: nativeBuildVersion ?? undefined,
  localOrigin: `http://localhost:${LOCAL_SERVICE_PORT}`,
};
