// Plain JavaScript without imports from packages: it runs before anything is installed.
const { spawnSync } = require('node:child_process');
const { createHash } = require('node:crypto');
const fs = require('node:fs');
const path = require('node:path');

// The relative paths below and in the scripts count from the project folder, wherever the command
// was called.
process.chdir(path.join(__dirname, '..'));
Object.assign(process.env, { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' });
// Lets shell commands such as `jest` or `tsc` find the installed tools without npm.
process.env.PATH = path.resolve('node_modules/.bin') + path.delimiter + process.env.PATH;

function fail(message) {
  console.error(message);
  process.exit(1);
}

function installPackages() {
  const stamp = 'node_modules/.installed';
  const wanted = createHash('sha1').update(fs.readFileSync('package-lock.json')).digest('hex');
  // The stamp holds the lock file's hash, so any change to that file installs again.
  if (fs.existsSync(stamp) && fs.readFileSync(stamp, 'utf8') === wanted) return;

  console.log('Installing packages…');
  const { status } = spawnSync('npm ci --include=dev', { shell: true, stdio: 'inherit' });
  if (status !== 0) fail('The packages could not be installed: see the lines above.');
  // Written only after success: an install that broke off is repeated on the next run.
  fs.writeFileSync(stamp, wanted);
}

installPackages();
// Comes from the installed packages, so it must follow the install. From here on, require can load
// TypeScript.
require('tsx/cjs');
require(`./${process.argv[2]}.ts`)
  .main()
  .catch((error) => fail(error.message));
