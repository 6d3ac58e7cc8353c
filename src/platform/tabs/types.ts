/** The tabs of one browser in which the app runs. They share what is stored. */
export type Tabs = {
  /** Takes the lock of that name, and gives the way to free it. Nothing while another tab has it. */
  hold(name: string): Promise<(() => void) | undefined>;
  /** Hears what another tab stores under the key. */
  onStored(key: string, listener: (text: string | null) => void): void;
};
