interface DateDialogOptions {
  title: string;
  /** The day that is marked when the dialog opens; today when there is none. */
  value?: Date;
  minimumDate?: Date;
  maximumDate?: Date;
}

export interface DateDialog {
  /** The day that the person picks, as a local date, or nothing when the dialog is closed without one. */
  pick(options: DateDialogOptions): Promise<Date | undefined>;
}
