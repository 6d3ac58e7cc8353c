export type Clipboard = {
  /** Says whether the text was taken. */
  copy(text: string): Promise<boolean>;
};
