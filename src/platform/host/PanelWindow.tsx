import { BankWindow } from './BankWindow';
import { openTab } from './openTab';
import { SharePanel } from './SharePanel';
import { WindowButton, WindowFrame } from './WindowFrame';
import { closeWindow, type HostWindow } from './windows';
import { hostWords } from './words';

type Panel = Exclude<HostWindow, { kind: 'alert' }>;

/** Everything but alerts; these windows may be closed without an answer. */
export function PanelWindow({ window }: { window: Panel }) {
  if (window.kind === 'share') return <SharePanel window={window} />;
  if (window.kind === 'bank') return <BankWindow window={window} />;
  return <NoticeWindow window={window} />;
}

function NoticeWindow({ window }: { window: Extract<Panel, { kind: 'link' | 'settings' }> }) {
  const words = hostWords();
  const close = () => closeWindow(window);

  if (window.kind === 'link') {
    const follow = () => {
      close();
      openTab(window.address);
    };
    return (
      <WindowFrame
        title={words.openLink}
        message={words.linkBlocked}
        role="dialog"
        testID="linkWindow"
        onClose={close}
        buttons={
          <>
            <WindowButton quiet text={words.close} testID="linkClose" onPress={close} />
            <WindowButton text={words.openLink} testID="linkOpen" onPress={follow} />
          </>
        }
      />
    );
  }
  return (
    <WindowFrame
      title={words.settings}
      message={words.settingsHelp}
      role="dialog"
      testID="settingsWindow"
      onClose={close}
      buttons={<WindowButton text={words.ok} testID="settingsClose" onPress={close} />}
    />
  );
}
