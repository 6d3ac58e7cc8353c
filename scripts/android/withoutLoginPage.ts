import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const LOGIN_PAGE = 'com.facebook.CustomTabActivity';

/** The advertising library opens a page to every other app, for a login that this app doesn't have. */
const withoutLoginPage: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    const others = application.activity?.filter(({ $ }) => $['android:name'] !== LOGIN_PAGE) ?? [];
    // Left out here, it would still come with the library's own manifest.
    const removal = { 'android:name': LOGIN_PAGE, 'tools:node': 'remove' };
    application.activity = [...others, { $: removal }];
    return mod;
  });

export default withoutLoginPage;
