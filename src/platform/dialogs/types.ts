export interface DialogButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface Dialogs {
  /** The system's own alert. Without buttons it has one that says "OK". */
  alert(title: string, message?: string, buttons?: DialogButton[]): void;
}
