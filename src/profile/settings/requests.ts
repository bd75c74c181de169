import { AssertStatus } from '@/core/server/answers';
import type { Api } from '@/core/server/api';
import { path } from '@/core/server/path';

export const closeAccount = (api: Api, patientId: number) =>
  api(path`patients/${patientId}/close_account`, { method: 'POST' }, AssertStatus.OK);
