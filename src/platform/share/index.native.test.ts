import { Platform } from 'react-native';
import NativeShare from 'react-native-share';

import type { Share } from './types';

/** Where the app's pictures lie, and how the package answers a share that has gone well. */
const systems = vi.hoisted(() => ({
  android: { uri: 'share_progress_gold', answer: { success: true, message: 'OK' } },
  ios: { uri: 'file:///Korvana.app/assets/share_progress_gold.jpg', answer: { success: false, message: undefined } },
}));
const phone = vi.hoisted(() => ({ system: 'android' as keyof typeof systems, files: new Map<string, string>() }));

vi.mock('react-native-share', () => ({
  default: { shareSingle: vi.fn(async () => systems[phone.system].answer) },
  Social: { Facebook: 'facebook', InstagramStories: 'instagramstories' },
}));
vi.mock('expo-asset', () => ({
  Asset: class {
    localUri: string | null = null;
    constructor(readonly from: { uri: string }) {}
    /** On Android it calls the picture downloaded, though what it names is no file. */
    static fromModule = () => ({ uri: systems[phone.system].uri, localUri: systems[phone.system].uri, downloadAsync: async () => {} });
    async downloadAsync() {
      this.localUri = this.from.uri.startsWith('file:') ? this.from.uri : `file:///cache/${this.from.uri}`;
      phone.files.set(this.localUri, 'R09MRA==');
      return this;
    }
  },
}));
vi.mock('expo-file-system', () => ({
  Paths: { cache: 'file:///cache' },
  File: class {
    readonly uri: string;
    constructor(...parts: string[]) {
      this.uri = parts.join('/');
    }
    get exists() {
      return phone.files.has(this.uri);
    }
    async copy(to: { uri: string }) {
      if (!this.exists) throw new Error(`there is no file ${this.uri}`);
      phone.files.set(to.uri, await this.base64());
    }
    base64 = async () => phone.files.get(this.uri) ?? '';
    delete = () => void phone.files.delete(this.uri);
  },
}));

const link = 'https://www.example.com/framsteg/gold/';

async function start(system: keyof typeof systems, settings: object): Promise<Share> {
  vi.resetModules();
  vi.stubGlobal('platformSettings', settings);
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue(system);
  phone.system = system;
  phone.files.clear();
  return (await import('./index.native')).share;
}

test.each(['android', 'ios'] as const)('on %s a badge reaches Instagram whole, and its copy does not stay behind', async system => {
  const share = await start(system, { FACEBOOK_APP_ID: '1234567890' });
  const story = { picture: 1, topColor: '#17222F', bottomColor: '#5096E8', link };
  expect(await share.instagramStory?.(story)).toEqual({ success: true });
  expect(vi.mocked(NativeShare.shareSingle).mock.lastCall?.[0]).toMatchObject({
    social: 'instagramstories',
    appId: '1234567890',
    backgroundImage: 'data:image/jpg;base64,R09MRA==',
    attributionURL: link,
    useInternalStorage: true,
  });
  expect(phone.files.size).toBe(1); // the picture itself
});

test('a build without an id can share to Facebook alone', async () => {
  const share = await start('android', {});
  expect(share.instagramStory).toBeUndefined();
  expect(await share.facebook?.(link)).toEqual({ success: true });
  // Without a text the package fails on phones that lack the app.
  expect(vi.mocked(NativeShare.shareSingle).mock.lastCall?.[0]).toMatchObject({ social: 'facebook', url: link, message: '' });
});
