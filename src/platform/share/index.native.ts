import { File, Paths } from 'expo-file-system';
import NativeShare from 'react-native-share';

import { checkFileAddress } from './checkAddress';
import type { Share } from './types';

const notOffered = () => Promise.reject(new Error('Sharing to social networks is not part of this build'));

export const share: Share = {
  async open(content) {
    const { success } = await NativeShare.open(content);
    return { success };
  },
  async remoteFile(address, fileName, title) {
    checkFileAddress(address);
    const target = new File(Paths.cache, fileName.replace(/[\\/]/g, '-'));
    if (target.exists) target.delete();
    const file = await File.downloadFileAsync(address, target);
    await NativeShare.open({ url: file.uri, title, failOnCancel: false });
  },
  facebook: notOffered,
  instagramStory: notOffered,
};
