import { WindowButton, WindowFrame } from './WindowFrame';
import { closeWindow, type HostWindow } from './windows';

type AlertContent = Extract<HostWindow, { kind: 'alert' }>;

/** Only its buttons close it; a button first closes it and then acts. */
export function AlertWindow({ window }: { window: AlertContent }) {
  return (
    <WindowFrame
      title={window.title}
      message={window.message}
      role="alertdialog"
      testID="alert"
      buttons={window.buttons.map((button, index) => (
        <WindowButton
          key={index}
          text={button.text}
          quiet={button.style === 'cancel'}
          testID={`alertButton-${index}`}
          onPress={() => {
            closeWindow(window);
            button.onPress?.();
          }}
        />
      ))}
    />
  );
}
