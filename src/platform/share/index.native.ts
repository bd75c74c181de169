import { Asset } from 'expo-asset';
import { File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';
import NativeShare, { Social, type ShareSingleOptions } from 'react-native-share';

import { setting } from '../settings';
import { checkFileAddress } from './checkAddress';
import type { InstagramStory, Share } from './types';

const appId = setting('FACEBOOK_APP_ID');

async function shareWith(options: ShareSingleOptions) {
  const { success } = await NativeShare.shareSingle(options);
  // On iPhones the package reports a success as a failure. A real failure rejects there.
  return { success: success || Platform.OS === 'ios' };
}

/** Other apps cannot read the pictures of this one, so its address holds the whole picture. */
async function dataAddress(picture: number) {
  // A new asset: on Android the picture's own one claims to be a file already, but names none.
  const { localUri } = await new Asset(Asset.fromModule(picture)).downloadAsync();
  const copy = new File(Paths.cache, 'shared-picture.jpg');
  try {
    await new File(localUri ?? '').copy(copy, { overwrite: true });
    return `data:image/jpg;base64,${await copy.base64()}`;
  } finally {
    if (copy.exists) copy.delete();
  }
}

const shareStory = async ({ picture, topColor, bottomColor, link }: InstagramStory, id: string) =>
  shareWith({
    social: Social.InstagramStories,
    appId: id,
    backgroundImage: await dataAddress(picture),
    type: 'image/jpeg',
    backgroundTopColor: topColor,
    backgroundBottomColor: bottomColor,
    attributionURL: link,
    forceDialog: Platform.OS !== 'ios',
    useInternalStorage: true, // elsewhere Android's Instagram may not read what the package writes for it
  });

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
  // An Android phone without Facebook's app opens its page, which the package cannot do without a text.
  facebook: link => shareWith({ social: Social.Facebook, url: link, message: '' }),
  instagramStory: appId ? story => shareStory(story, appId) : undefined,
};
