export interface DialogButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface Dialogs {
  /** Shows the system's own alert. Default: one button, "OK". */
  alert(title: string, message?: string, buttons?: DialogButton[]): void;
}
