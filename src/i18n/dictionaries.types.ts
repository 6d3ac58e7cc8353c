export type Group = { [name: string]: Group | string };

export type Dictionaries = {
  /** Most leaders read it, and it stands in for English until that has arrived. */
  hi: Group;
  en?: Group;
  /** Fails like any `import()`. */
  fetchEnglish(): Promise<Group>;
};
