/** Open as long as it is drawn. */
export type DatePickerDialogProps = {
  title: string;
  /** The day to begin with. The chosen one comes with the same time of day, both in UTC. */
  value: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /** The language of the months, like "ru". */
  locale: string;
  confirmText: string;
  cancelText: string;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
};
