/*
 * Finds a Chromium for the browser scripts, installs one where it can, and gives the options to
 * launch it.
 */
import { existsSync } from 'node:fs';
import path from 'node:path';

import { run } from './shell';

export const phoneScreen = { viewport: { width: 360, height: 740 }, hasTouch: true };

function findChromium(): string | undefined {
  const folders: string[] = (process.env.PATH ?? '').split(path.delimiter);
  const onPath = ['chromium', 'chromium-browser', 'google-chrome'].flatMap((name) =>
    folders.map((folder) => path.join(folder, name)),
  );
  // `CHROMIUM` wins if that file exists. After it the name counts before the folder: a `chromium`
  // in the last folder beats a `google-chrome` in the first.
  return [process.env.CHROMIUM, ...onPath].find((file) => file && existsSync(file));
}

export async function ensureChromium() {
  // Only root may install packages. Windows has no `getuid`, hence the `?.`.
  if (!findChromium() && process.getuid?.() === 0) {
    console.log('Installing Chromium…');
    await run('apt-get update && apt-get install -y chromium', {
      DEBIAN_FRONTEND: 'noninteractive',
    });
  }
  // Looks again, since the installation's result isn't checked.
  if (!findChromium()) {
    throw new Error(
      'Install Chromium (sudo apt-get install chromium), or set CHROMIUM to its path.',
    );
  }
}

/**
 * A function, so that it also finds a Chromium installed since this module was loaded.
 */
export const launchOptions = () => ({
  executablePath: findChromium(),
  args: ['--disable-gpu', '--disable-quic', '--disable-background-networking'],
});
