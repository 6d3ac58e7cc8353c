import { type ConfigPlugin, withMainActivity, withProjectBuildGradle } from 'expo/config-plugins';

import { rewrite } from './rewrite';

const MAVEN = `maven { url 'https://maven.juspay.in/jp-build-packages/hyper-sdk/' }`;

// The gateway asks for permissions itself, to read a bank's SMS.
const PERMISSIONS_RESULT = `
  override fun onRequestPermissionsResult(
      requestCode: Int,
      permissions: Array<String>,
      grantResults: IntArray
  ) {
    if (requestCode in HyperSdkReactModule.getPermissionRequestCodes()) {
      HyperSdkReactModule.onRequestPermissionsResult(requestCode, permissions, grantResults)
    } else {
      super.onRequestPermissionsResult(requestCode, permissions, grantResults)
    }
  }
`;

/** The gateway's library has no config plugin: this does what its README asks for by hand. */
const withPaymentGateway: ConfigPlugin<string> = (config, clientId) => {
  const withGradle = withProjectBuildGradle(config, (mod) => {
    rewrite(mod, /^buildscript \{/m, `$&\n  ext {\n    clientId = '${clientId}'\n  }`);
    return rewrite(mod, /^allprojects \{\s+repositories \{/m, `$&\n    ${MAVEN}`);
  });
  return withMainActivity(withGradle, (mod) => {
    rewrite(mod, /^package .+$/m, '$&\nimport `in`.juspay.hypersdkreact.HyperSdkReactModule');
    return rewrite(mod, /\}\s*$/, `${PERMISSIONS_RESULT}}\n`);
  });
};

export default withPaymentGateway;
