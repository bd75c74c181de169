import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';

import type { HomeTabs } from '@/core/navigation/routes';

export type TodayProps = BottomTabScreenProps<HomeTabs, 'Activities'>;
export type TodayNavigation = TodayProps['navigation'];
