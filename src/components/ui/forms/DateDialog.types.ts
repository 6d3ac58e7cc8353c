export type DateDialogProps = {
  visible: boolean;
  /** The day that it opens on. A pick keeps its time of day. */
  date: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /** Each opening ends in one of these two, upon which the owner hides it. */
  onPick: (date: Date) => void;
  onCancel: () => void;
};
