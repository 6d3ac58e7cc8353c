/*
 * Patches the generated main activity in three places, so that Expo's linking module holds the
 * current link both at a fresh start and when a new intent reaches the running activity.
 */
import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

import { rewrite } from './rewrite';

const IMPORTS = `
import android.content.Intent
import expo.modules.linking.ExpoLinkingModule`;

const AT_START = `
    // Brought back by the system, it has its first intent again, whose link was followed long ago.
    val isFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    ExpoLinkingModule.initialURL =
        if (savedInstanceState != null || isFromHistory) null else intent.data`;

const NEW_INTENT = `
  override fun onNewIntent(intent: Intent) {
    // While the app is still starting, nobody else keeps the link.
    intent.data?.let { ExpoLinkingModule.initialURL = it }
    super.onNewIntent(intent)
  }
`;

/** Has `links.getInitialURL` tell the link that the leader has just tapped, and no older one. */
const withLinks: ConfigPlugin = (config) =>
  withMainActivity(config, (mod) => {
    rewrite(mod, /^package .+$/m, `$&${IMPORTS}`);
    rewrite(mod, /^ +super\.onCreate\(null\)$/m, `$&${AT_START}`);
    // Without the m flag, `$` is the end of the file, so this matches the file's last brace; the
    // replacement writes it again after the new method.
    return rewrite(mod, /\}\s*$/, `${NEW_INTENT}}\n`);
  });

export default withLinks;
