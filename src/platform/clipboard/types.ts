export interface Clipboard {
  /** Call it in the moment of a press: browsers refuse it at other times. */
  copy: (text: string) => Promise<void>;
}
