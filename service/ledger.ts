import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { FileStore } from './fileStore';
import { watched } from './watched';

/** Raise it when a book changes its shape or its first rows: files of another edition are set aside. */
const EDITION = 5;

type Books = Record<string, object>;

/** One subject of the ledger, plain JSON, with what it holds on the first day. */
export type Book<Pages extends object> = {
  name: string;
  /** By name: its own pages, and those of the books that begin together with it. */
  firstDay: (ledger: Ledger) => Record<string, Pages | object>;
};

const allBooks = new Map<string, Book<object>>();

export const bookNamed = (name: string) => allBooks.get(name);

/** For books that tell of the same events: whichever is opened first, all of them begin. */
export function booksBeginningWith<Group extends Books>(firstDay: (ledger: Ledger) => Group) {
  return <Name extends keyof Group & string>(name: Name): Book<Group[Name]> => {
    if (allBooks.has(name)) throw new Error(`Two books are named "${name}".`);
    const book = { name, firstDay };
    allBooks.set(name, book);
    return book;
  };
}

export const defineBook = <Pages extends object>(
  name: string,
  firstDay: (ledger: Ledger) => Pages,
): Book<Pages> => booksBeginningWith((ledger) => ({ [name]: firstDay(ledger) }))(name);

function booksIn(text: string): Books | undefined {
  try {
    const { edition, books } = JSON.parse(text);
    return edition === EDITION ? books : undefined;
  } catch {
    return undefined;
  }
}

function readBooks(file: string): Books {
  if (!existsSync(file)) return {};
  const books = booksIn(readFileSync(file, 'utf8'));
  if (books) return books;
  const kept = `${file}.${Date.now()}.old`;
  renameSync(file, kept);
  console.warn(`${file} is from another build, or damaged: kept as ${kept}. The first day begins.`);
  return {};
}

/** Everything the service remembers. Without a file it lives in memory only. */
export class Ledger {
  /** What leaders have uploaded. */
  readonly files: FileStore;
  private readonly books: Books;
  private hasChanged = false;

  constructor(private readonly file?: string) {
    this.files = new FileStore(file && `${file}.files`);
    this.books = watched(file ? readBooks(file) : {}, () => (this.hasChanged = true));
  }

  /** The pages are changed in place, and saved after the request that changed them. */
  open<Pages extends object>(book: Book<Pages>): Pages {
    if (!this.books[book.name]) Object.assign(this.books, book.firstDay(this));
    return this.books[book.name] as Pages;
  }

  reset() {
    for (const name of Object.keys(this.books)) delete this.books[name];
    this.files.clear();
  }

  save() {
    if (!this.file || !this.hasChanged) return;
    mkdirSync(path.dirname(this.file), { recursive: true });
    writeFileSync(`${this.file}.new`, JSON.stringify({ edition: EDITION, books: this.books }));
    renameSync(`${this.file}.new`, this.file);
    this.hasChanged = false;
  }
}
