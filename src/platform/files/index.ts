import SparkMD5 from 'spark-md5';

import { fileAt } from '../pickedFiles';
import type { Files } from './types';

export const files: Files = {
  md5: async uri => SparkMD5.ArrayBuffer.hash(await fileAt(uri).arrayBuffer()),
  async upload(uri, address, headers) {
    const { status } = await fetch(address, { method: 'PUT', headers, body: fileAt(uri), credentials: 'omit' });
    return status;
  },
  async append(form, field, { uri, name, type }) {
    form.append(field, new File([fileAt(uri)], name, { type }));
  },
};
