interface DateDialogOptions {
  title: string;
  /** The day that is selected when the dialog opens. Default: today. */
  value?: Date;
  minimumDate?: Date;
  maximumDate?: Date;
}

export interface DateDialog {
  /** Resolves to the picked day as a local date, or to `undefined` if the user closes the dialog. */
  pick(options: DateDialogOptions): Promise<Date | undefined>;
}
