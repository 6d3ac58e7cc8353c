import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';

/** What is too large for the ledger's books. Without a folder it lives in memory only. */
export class FileStore {
  private readonly inMemory = new Map<string, Buffer>();

  constructor(private readonly folder?: string) {}

  /** Names come from addresses: only a plain one leads to the disk. */
  private placeOf(name: string) {
    return this.folder && /^[\w-]+\.\w+$/.test(name) ? path.join(this.folder, name) : undefined;
  }

  write(name: string, content: Buffer) {
    const place = this.placeOf(name);
    if (!place) return void this.inMemory.set(name, content);
    mkdirSync(path.dirname(place), { recursive: true });
    writeFileSync(place, content);
  }

  read(name: string): Buffer | undefined {
    const place = this.placeOf(name);
    return place && existsSync(place) ? readFileSync(place) : this.inMemory.get(name);
  }

  remove(name: string) {
    const place = this.placeOf(name);
    if (place) rmSync(place, { force: true });
    this.inMemory.delete(name);
  }

  clear() {
    if (this.folder) rmSync(this.folder, { recursive: true, force: true });
    this.inMemory.clear();
  }
}
