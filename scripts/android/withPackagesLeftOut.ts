import { type ConfigPlugin, withSettingsGradle } from 'expo/config-plugins';

import { rewrite } from './rewrite';

/** React Native's libraries and Expo's modules have a linker each, and each needs telling. */
const withPackagesLeftOut: ConfigPlugin<string[]> = (config, packages) =>
  withSettingsGradle(config, (mod) => {
    const names = packages.map((name) => `'${name}'`).join(', ');
    rewrite(mod, /(expoAutolinking\.rnConfigCommand)\)/, `$1 + ['--exclude', ${names}])`);
    return rewrite(
      mod,
      /^expoAutolinking\.useExpoModules\(\)/m,
      `expoAutolinking.exclude = [${names}]\n$&`,
    );
  });

export default withPackagesLeftOut;
