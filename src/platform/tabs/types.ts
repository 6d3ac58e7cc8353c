/** The tabs of one browser in which the app runs. They share what is stored. */
export type Tabs = {
  /** Runs the steps, unless another tab runs some of that name: then there is nothing. */
  alone<Result>(name: string, steps: () => Promise<Result>): Promise<Result | undefined>;
  /** Hears what another tab stores under the key. */
  onStored(key: string, listener: (text: string | null) => void): void;
};
