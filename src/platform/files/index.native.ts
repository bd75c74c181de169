import { File, UploadType } from 'expo-file-system';

import type { Files, LocalFile } from './types';

export type { Files, LocalFile } from './types';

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
    form.append(field, { uri, name, type } as unknown as Blob); // how the toolkit's forms take a file
  },
};
