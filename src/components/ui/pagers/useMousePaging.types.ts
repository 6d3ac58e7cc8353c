export type MousePaging = {
  onHold?: (isHeld: boolean) => void;
  /** For a list that is dragged up and down, and comes to rest on its nearest row. */
  rowHeight?: number;
  disabled?: boolean;
};
