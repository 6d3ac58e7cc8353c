import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { FileStore } from './fileStore';

/** One subject of the ledger, plain JSON, with what it holds on the first day. */
export type Book<Pages extends object> = { name: string; firstDay: (ledger: Ledger) => Pages };

export function defineBook<Pages extends object>(name: string, firstDay: Book<Pages>['firstDay']) {
  return { name, firstDay };
}

/** Everything the service remembers. Without a file it lives in memory only. */
export class Ledger {
  /** What leaders have uploaded. */
  readonly files: FileStore;
  private books: Record<string, object> = {};
  private lastSaved = '';

  constructor(private readonly file?: string) {
    this.files = new FileStore(file && `${file}.files`);
    if (!file || !existsSync(file)) return;
    try {
      this.books = JSON.parse(readFileSync(file, 'utf8'));
    } catch {
      throw new Error(`${file} is damaged: delete it to begin with the first day.`);
    }
  }

  /** The pages are changed in place, and saved after each request. */
  open<Pages extends object>(book: Book<Pages>): Pages {
    return (this.books[book.name] ??= book.firstDay(this)) as Pages;
  }

  reset() {
    this.books = {};
    this.files.clear();
  }

  save() {
    if (!this.file) return;
    const text = JSON.stringify(this.books);
    if (text === this.lastSaved) return;
    mkdirSync(path.dirname(this.file), { recursive: true });
    writeFileSync(`${this.file}.new`, text);
    renameSync(`${this.file}.new`, this.file);
    this.lastSaved = text;
  }
}
