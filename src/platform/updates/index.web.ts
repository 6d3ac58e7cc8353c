import { webBasePath } from '../settings';
import type { NewerBuild, Updates } from './types';

type BuildFile = { address: string; bytes: number };

/** Reads the files into the browser's cache, from which the reloaded page takes them. */
const downloadOf =
  (files: BuildFile[]): NewerBuild['download'] =>
  async (onProgress, signal) => {
    const totalBytes = files.reduce((sum, { bytes }) => sum + bytes, 0);
    let receivedBytes = 0;
    for (const { address } of files) {
      const { ok, body } = await fetch(address, { signal });
      if (!ok || !body) throw new Error(`${address} could not be loaded.`);
      const reader = body.getReader();
      for (let chunk = await reader.read(); !chunk.done; chunk = await reader.read()) {
        receivedBytes += chunk.value.length;
        onProgress({ receivedBytes, totalBytes });
      }
    }
  };

export const updates: Updates = {
  async findNewerBuild() {
    // The dev server's page has no stamp.
    const running = document.querySelector<HTMLMetaElement>('meta[name="build"]')?.content;
    if (!running) return undefined;
    const reply = await fetch(`${webBasePath}/version.json`, { cache: 'no-store' });
    const { build, files = [] }: { build?: string; files?: BuildFile[] } = await reply.json();
    return build && build !== running ? { id: build, download: downloadOf(files) } : undefined;
  },
  onMissingScript(listener) {
    // From the built page (scripts/chunks/inPage.js).
    const hear = (event: Event) => listener((event as CustomEvent).detail.hasPressed);
    addEventListener('missingscript', hear);
    return () => removeEventListener('missingscript', hear);
  },
  restart: async () => window.location.reload(),
};
