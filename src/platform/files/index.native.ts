import { File, UploadType } from 'expo-file-system';

import type { Files, LocalFile } from './types';

export const files: Files = {
  async md5(uri) {
    const { md5 } = new File(uri);
    if (!md5) throw new Error('The file cannot be read');
    return md5.toLowerCase();
  },
  async upload(uri, address, headers) {
    const { status } = await new File(uri).upload(address, { httpMethod: 'PUT', uploadType: UploadType.BINARY_CONTENT, headers });
    return status;
  },
  async append(form, field, { uri, name, type }: LocalFile) {
    // Expo's `fetch` takes a file as an object that gives its bytes, and not by its address.
    form.append(field, { name, type, bytes: () => new File(uri).bytes() } as unknown as Blob);
  },
};
