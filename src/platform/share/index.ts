import { openWindow } from '../host/windows';
import { steerable } from '../steer';
import { checkFileAddress } from './checkAddress';
import type { Share } from './types';

type Content = Parameters<Share['open']>[0];

let last: Content | undefined;

steerable('share', { last: () => last });

const openPanel = (text: string) =>
  new Promise<{ success: boolean }>((resolve, reject) => {
    openWindow({
      kind: 'share',
      text,
      onClosed: copied => (copied ? resolve({ success: true }) : reject(new Error('Sharing was dismissed'))),
    });
  });

export const share: Share = {
  async open(content) {
    last = content;
    if (!('share' in navigator)) return openPanel('url' in content ? content.url : content.message);
    await navigator.share('url' in content ? { url: content.url } : { text: content.message });
    return { success: true };
  },
  async remoteFile(address, fileName) {
    checkFileAddress(address);
    const answer = await fetch(address, { credentials: 'omit' });
    if (!answer.ok) throw new Error(`The file cannot be fetched: ${answer.status}`);
    const uri = URL.createObjectURL(await answer.blob());
    const link = document.createElement('a');
    link.href = uri;
    link.download = fileName;
    link.click();
    setTimeout(() => URL.revokeObjectURL(uri), 60_000); // the browser may still be reading it
  },
};
