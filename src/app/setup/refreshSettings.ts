import { initRemoteConfig } from '@/analytics/remoteConfig';
import { getAppBootParams, getAppSettings } from '@/api/startUp';
import { sideTask } from '@/effects/handlers';
import { load } from '@/effects/load';
import { setAppSettings } from '@/store/slices/configReducer';

export const refreshBootSettings = () =>
  load({ ask: getAppBootParams, loaded: (boot) => setAppSettings(boot.appSettings) });

export function* refreshAppSettings() {
  if (yield* load({ ask: getAppSettings, loaded: setAppSettings }))
    yield* sideTask(initRemoteConfig);
}
