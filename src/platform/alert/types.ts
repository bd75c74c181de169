export interface AlertButton {
  text: string;
  style?: 'cancel';
  onPress?: () => void;
}

/** Shows a message that must be answered; without buttons it has one "OK". */
export type ShowAlert = (title: string, message?: string, buttons?: AlertButton[]) => void;
