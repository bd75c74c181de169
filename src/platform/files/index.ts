import SparkMD5 from 'spark-md5';

import type { Files } from './types';

export type { Files, LocalFile } from './types';

/** A picked picture has a "blob:" address, which lives until it is revoked. */
const read = async (uri: string) => (await fetch(uri)).blob();

export const files: Files = {
  md5: async uri => SparkMD5.ArrayBuffer.hash(await (await read(uri)).arrayBuffer()),
  async upload(uri, address, headers) {
    const { status } = await fetch(address, { method: 'PUT', headers, body: await read(uri), credentials: 'omit' });
    return status;
  },
  async append(form, field, { uri, name, type }) {
    form.append(field, new File([await read(uri)], name, { type }));
  },
};
