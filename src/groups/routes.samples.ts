import type { Samples } from '../../test/samples';
import type { groupsRoutes, groupsTabs } from './routes';

export const groupsSamples: Samples<keyof typeof groupsRoutes | keyof typeof groupsTabs> = {
  Groups: { patient: 'group' },
  GroupsCreatePost: { patient: 'group' },
};
